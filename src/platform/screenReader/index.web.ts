import type { KeyboardEvent } from 'react';
import { says as common } from './says';
import type { MoveReader, Says } from './types';

export type { Spoken } from './types';

/** By itself react-native-web takes the space bar only on buttons, and elsewhere the page would scroll. */
const takesSpaceBar = {
  onKeyDownCapture: (event: KeyboardEvent<HTMLElement>) => {
    if (event.key !== ' ' || event.target !== event.currentTarget) return;
    event.preventDefault();
    if (!event.repeat) event.currentTarget.click();
  },
};

export const says: Says = {
  ...common,
  choice: (...choice) => ({ ...common.choice(...choice), ...takesSpaceBar }),
  tab: (isOpen) => ({ ...common.tab(isOpen), ...takesSpaceBar }),
};

/** Here the reader follows the keyboard's focus, which stays with whoever is typing. Tests have no page. */
export const moveReader: MoveReader = (view) => {
  if (typeof HTMLElement === 'undefined' || !(view instanceof HTMLElement)) return;
  if (document.activeElement?.matches('input, textarea')) return;
  // Lets a text take the focus.
  if (view.tabIndex < 0) view.tabIndex = -1;
  view.focus({ preventScroll: true });
};
