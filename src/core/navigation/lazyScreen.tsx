import { type ComponentType, createElement, useState } from 'react';
import { WhitePage } from '../functionalities/WhitePage';
import { findScreenLoader } from './screens';

const wrappers = new Map<string, ComponentType<object>>();

/** A screen that asks for its code when it first draws; the placeholder page while its feature isn't built. */
export function lazyScreen(name: string): ComponentType<object> {
  const known = wrappers.get(name);
  if (known) return known;
  // biome-ignore lint/correctness/noComponentHookFactories: made once for each name and kept.
  function LazyScreen(props: object) {
    const [Screen] = useState(() => (findScreenLoader(name)?.() ?? WhitePage) as ComponentType<object>);
    return createElement(Screen, props);
  }
  LazyScreen.displayName = name;
  wrappers.set(name, LazyScreen);
  return LazyScreen;
}
