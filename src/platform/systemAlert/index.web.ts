/*
 * Shows an alert as a dialog in the page, then calls the chosen button's `onPress`.
 */
import { ask } from '../browser/dialog';
import type { SystemAlert } from './types';

const NO_BUTTON = -1;

export const systemAlert: SystemAlert = (title, message, buttons = [{ text: 'OK' }], { cancelable } = {}) => {
  // No button has index -1, so this answer calls none.
  const cancelIndex = cancelable ? NO_BUTTON : undefined;
  ask({ title, message, options: buttons.map((button) => button.text), cancelIndex }).then((index) =>
    buttons[index]?.onPress?.(),
  );
};
