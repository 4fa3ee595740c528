import type { NavigationState } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { getRootState, navigationRef, runOnce, tellWatchers, watchNavigation } from './service';

// On Android the root of an incoming call can exist beside the main one. `navigationRef` and the alert always belong to
// the root in front.

type Container = typeof navigationRef.current;

const containers: Record<'main' | 'call', Container> = { main: null, call: null };
let front: keyof typeof containers = 'main';

function pointAtFront() {
  navigationRef.current = containers[front];
}

/**
 * Drawing a container sets its `ref` again. So each root has a `ref` of its own, and `navigationRef` follows the one in
 * front.
 */
const refOf = (root: keyof typeof containers) => (container: Container) => {
  containers[root] = container;
  pointAtFront();
};

export const mainRootRef = refOf('main');
export const callRootRef = refOf('call');

export function setCallRootInFront(isInFront: boolean) {
  front = isInFront ? 'call' : 'main';
  pointAtFront();
  tellWatchers();
}

/** The root of incoming calls, whether or not it is in front. Undefined while it has no screens. */
export const getCallRoot = () => (containers.call?.isReady() ? containers.call : undefined);

export const isCallRootInFront = () => front === 'call';

/** The screens of a call that rings or goes on. */
export const callScreens = ['IncomingCallScreen', 'CallScreen'];

/**
 * Whether a ringing call, a waiting room or a call is in front, in either root. The application must not open anything
 * over it by itself. What the member opens from outside closes it, but for a call that goes on, whose end it awaits.
 */
export function isCallOpen() {
  const state = getRootState();
  return isCallRootInFront() || state?.routes[state.index].name === 'TelecareStack';
}

export const useIsCallOpen = () => useSyncExternalStore(watchNavigation, isCallOpen);

export const useIsCallRootInFront = () => useSyncExternalStore(watchNavigation, isCallRootInFront);

/** Runs once, as soon as no call rings or goes on. The returned function cancels this. */
export const whenNoCallIsOpen = (run: () => void) => runOnce(run, () => !isCallOpen());

/** The navigation container that contains a route, whether or not its root is in front. */
export const findContainer = (holds: (state: NavigationState) => boolean) =>
  [navigationRef.current, containers.main, containers.call].find((container) => {
    const state = container?.getRootState();
    return state && holds(state);
  });
