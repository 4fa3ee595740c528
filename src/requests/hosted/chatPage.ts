import type { WebPageProps } from '../../platform/webview';
import { BAIXANDO_ARQUIVO } from './usePageDownload';

/** Settings for the web view of a chat: all links open inside it, and nothing is cached. */
export const chatPage = {
  originWhitelist: ['*'],
  setSupportMultipleWindows: false,
  cacheEnabled: false,
  incognito: true,
  showsHorizontalScrollIndicator: false,
  showsVerticalScrollIndicator: false,
  downloadingMessage: BAIXANDO_ARQUIVO,
} satisfies WebPageProps;
