import { type ComponentType, createElement, useState } from 'react';
import { loadScreen, type ScreenName } from './screens';

const wrappers = new Map<ScreenName, ComponentType<object>>();

/** A screen whose code loads when it is first drawn. */
export function lazyScreen(name: ScreenName): ComponentType<object> {
  const known = wrappers.get(name);
  if (known) return known;
  // biome-ignore lint/correctness/noComponentHookFactories: made once for each name and kept.
  function LazyScreen(props: object) {
    const [Screen] = useState(() => loadScreen(name));
    return createElement(Screen, props);
  }
  LazyScreen.displayName = name;
  wrappers.set(name, LazyScreen);
  return LazyScreen;
}
