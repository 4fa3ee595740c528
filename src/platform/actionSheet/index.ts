import type { ActionSheet } from './types';

/** The system has no such sheet, and nothing asks for one here. */
export const actionSheet: ActionSheet = {
  choose: async () => {
    throw new Error('This phone has no action sheet.');
  },
};
