import { ActionSheetIOS } from 'react-native';
import type { ActionSheet } from './types';

export const actionSheet: ActionSheet = {
  choose: ({ title, options, cancelIndex }) =>
    new Promise((resolve) => {
      const sheet = { title, options: [...options], cancelButtonIndex: cancelIndex };
      ActionSheetIOS.showActionSheetWithOptions(sheet, resolve);
    }),
};
