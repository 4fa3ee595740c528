import { requireNativeModule } from 'expo';
import { Platform } from 'react-native';
import type { PageData } from './types';

export const pageData: PageData = {
  clear: async () => {
    // Our own, in `modules/page-data`.
    if (Platform.OS === 'android') await requireNativeModule<PageData>('PageData').clear();
  },
};
