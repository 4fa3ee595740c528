import { ask } from '../browser/dialog';
import type { SystemAlert } from './types';

export const systemAlert: SystemAlert = (title, message, buttons = [{ text: 'OK' }]) => {
  ask({ title, message, options: buttons.map((button) => button.text) }).then((index) => buttons[index]?.onPress?.());
};
