import type { VoipPush } from '../voip/types';
import type { Gesture } from './trayEntry';

/** How the simulated phone has started the application. */
interface Life {
  /** The application runs without its screens, as on a phone that woke it for a message. */
  isClosed?: boolean;
  /** The press on a notification that started it. */
  launch?: Gesture;
  /** The push that woke it. iOS then draws the screens in the background. */
  voipPush?: VoipPush;
}

const KEY = 'played-start';

function takeStart(): Life {
  const text = globalThis.sessionStorage?.getItem(KEY);
  globalThis.sessionStorage?.removeItem(KEY);
  return JSON.parse(text ?? '{}');
}

export const life = takeStart();

export const launchesCall = (gesture?: Gesture) => gesture?.pressAction?.launchActivity === 'incomingCall';

/** Simulates a new process: reloads the page, so that everything in memory is lost. */
export function restart({ isClosed, launch, voipPush }: Life) {
  Object.assign(life, { isClosed, launch, voipPush });
  globalThis.sessionStorage?.setItem(KEY, JSON.stringify(life));
  globalThis.location?.replace?.('/');
}
