/*
 * Keeps the screen on in a browser by requesting a wake lock on mount and again whenever the page
 * becomes active, and releases what it got on unmount.
 */
import { useEffect } from 'react';
import { appState } from '../appState/index.web';
import type { KeepAwakeComponent } from './types';

function holdAwake() {
  const request = () => globalThis.navigator?.wakeLock?.request('screen').catch(() => undefined);
  const locks = [request()];
  // A browser drops the lock with a hidden tab.
  const stop = appState.subscribe((state) => state === 'active' && locks.push(request()));
  return () => {
    stop();
    // A request may still be pending or may have been refused, so each release waits for its
    // promise and accepts undefined.
    for (const lock of locks) void lock?.then((held) => held?.release());
  };
}

export const KeepAwake: KeepAwakeComponent = () => {
  useEffect(holdAwake, []);
  return null;
};
