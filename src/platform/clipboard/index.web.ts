import type { Clipboard } from './types';

export const clipboard: Clipboard = {
  copy: async (text) => navigator.clipboard.writeText(text),
};
