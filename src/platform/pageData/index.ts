import { requireNativeModule } from 'expo';
import type { PageData } from './types';

/** Our own, in `modules/page-data`. */
export const pageData: PageData = { clear: async () => requireNativeModule<PageData>('PageData').clear() };
