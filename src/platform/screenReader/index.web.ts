import type { MoveReader } from './types';

export { says } from './says';
export type { Spoken } from './types';

/** Here the reader follows the keyboard's focus, which stays with whoever is typing. Tests have no page. */
export const moveReader: MoveReader = (view) => {
  if (typeof HTMLElement === 'undefined' || !(view instanceof HTMLElement)) return;
  if (document.activeElement?.matches('input, textarea')) return;
  // Lets a text take the focus.
  if (view.tabIndex < 0) view.tabIndex = -1;
  view.focus({ preventScroll: true });
};
