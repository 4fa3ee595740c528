import { useSyncExternalStore } from 'react';
import { currentBar, watchBar } from './StatusBar';
import type { ScreenOptions } from './types';

export { StatusBar } from './StatusBar';

/** On iOS the navigation's screens answer for the status bar, and React Native's own component changes nothing. */
export function useStatusBarOptions(): ScreenOptions {
  const { barStyle, hidden } = useSyncExternalStore(watchBar, currentBar);
  return { statusBarStyle: barStyle === 'light-content' ? 'light' : 'dark', statusBarHidden: hidden };
}
