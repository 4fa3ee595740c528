import type { Says } from './types';

/** Android and browsers have words of their own for all of these. */
export const says: Says = {
  choice: (accessibilityRole, isChosen) => ({ accessibilityRole, 'aria-checked': isChosen }),
  tab: (isOpen) => ({ accessibilityRole: 'tab', 'aria-selected': isOpen }),
  fold: (isOpen) => ({ accessibilityRole: 'button', 'aria-expanded': isOpen }),
  busy: (isBusy) => ({ 'aria-busy': isBusy }),
};
