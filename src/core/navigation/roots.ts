import type { NavigationState } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { getRootState, navigationRef, runOnce, tellWatchers, watchNavigation } from './service';

// On Android the root of an incoming call can be mounted beside the main one. They share `navigationRef` and the alert,
// which belong to the root in front.

type Container = typeof navigationRef.current;

const containers: Record<'main' | 'call', Container> = { main: null, call: null };
let front: keyof typeof containers = 'main';

function pointAtFront() {
  navigationRef.current = containers[front];
}

/** A container sets its `ref` anew whenever it is drawn, so none gets `navigationRef` itself. */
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

/** The root of incoming calls, in front or not; nothing while it has no screens. */
export const getCallRoot = () => (containers.call?.isReady() ? containers.call : undefined);

export const isCallRootInFront = () => front === 'call';

/**
 * Whether the member looks at a call that rings, is awaited or goes on, in either root. Nothing that the application
 * does by itself may cover it. If the member opens another screen over it, the call ends, and a waiting room is left.
 */
export function isCallOpen() {
  const state = getRootState();
  return isCallRootInFront() || state?.routes[state.index].name === 'TelecareStack';
}

export const useIsCallOpen = () => useSyncExternalStore(watchNavigation, isCallOpen);

export const useIsCallRootInFront = () => useSyncExternalStore(watchNavigation, isCallRootInFront);

/** Runs once: now, or as soon as no call rings or goes on. The returned function ends the wait. */
export const whenNoCallIsOpen = (run: () => void) => runOnce(run, () => !isCallOpen());

/** The container that shows a route, whichever root is in front. */
export const findContainer = (holds: (state: NavigationState) => boolean) =>
  [navigationRef.current, containers.main, containers.call].find((container) => {
    const state = container?.getRootState();
    return state && holds(state);
  });
