import library, { AndroidImportance } from 'react-native-notify-kit';
import { appState } from '../appState';
import { toNotification } from '../notifications/translate';
import type { CallNotice, CallService } from './types';

const CHANNEL = { id: 'call_service', name: 'Chamada em andamento', importance: AndroidImportance.LOW };

/** Pause between a start and a stop: Android ends an application whose service gets one while the other still runs. */
const SETTLE_MS = 500;

const held = new Set<CallNotice>();
let shown: CallNotice | undefined;
let endTask = () => {};
let changes: Promise<unknown> = Promise.resolve();

const settle = () => new Promise<void>((resolve) => setTimeout(resolve, SETTLE_MS));

async function start({ activity, ...texts }: CallNotice) {
  // The library ends the service together with this task.
  const task = new Promise<void>((resolve) => {
    endTask = resolve;
  });
  library.registerForegroundService(() => task);
  const channelId = await library.createChannel(CHANNEL);
  const pressAction = { id: 'default', launchActivity: activity };
  const notification = toNotification({ id: CHANNEL.id, ...texts, channelId, pressAction });
  await library.displayNotification({
    ...notification,
    android: { ...notification.android, asForegroundService: true },
  });
}

async function stop() {
  endTask();
  await library.stopForegroundService();
}

async function showNewest() {
  const newest = [...held].at(-1);
  if (newest === shown) return;
  if (shown) {
    shown = undefined;
    await stop();
    await settle();
  }
  // Android ends an application that starts a service for the microphone in the background.
  if (!newest || appState.current() !== 'active') return;
  await start(newest);
  shown = newest;
  await settle();
}

/** The changes run one after the other. If Android refuses one, the next return to the application tries it again. */
function update() {
  changes = changes.then(showNewest).catch(() => undefined);
}

export const callService: CallService = {
  hold: (notice) => {
    held.add(notice);
    update();
    const stopWatching = appState.subscribe(update);
    return () => {
      stopWatching();
      held.delete(notice);
      update();
    };
  },
};
