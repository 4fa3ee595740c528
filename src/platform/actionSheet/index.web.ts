import { ask } from '../browser/dialog';
import type { ActionSheet } from './types';

export const actionSheet: ActionSheet = {
  choose: ({ title = '', options, cancelIndex }) => ask({ title, options, cancelIndex }),
};
