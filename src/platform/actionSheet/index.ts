import type { ActionSheet } from './types';

/** Android has no such sheet, and the application never asks for one there. */
export const actionSheet: ActionSheet = {
  choose: async () => {
    throw new Error('This phone has no action sheet.');
  },
};
