import { StatusBar } from 'react-native';
import { appState } from '../appState';
import { currentBar, watchBar } from './StatusBar';
import type { ScreenOptions } from './types';

export { StatusBar } from './StatusBar';

function apply() {
  const { barStyle, hidden } = currentBar();
  StatusBar.setBarStyle(barStyle);
  StatusBar.setHidden(hidden);
}

watchBar(apply);
// Each activity has a bar of its own, and only that in front can be changed.
appState.subscribe((state) => void (state === 'active' && apply()));

/** None: once a screen has been told, Android would show a white clock over all others. */
export const useStatusBarOptions = (): ScreenOptions => ({});
