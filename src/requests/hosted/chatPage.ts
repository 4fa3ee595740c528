import type { WebPageProps } from '../../platform/webview';
import { BAIXANDO_ARQUIVO } from './usePageDownload';

/** The web view of a chat: whatever the page opens stays in it, and nothing is kept for the next opening. */
export const chatPage = {
  originWhitelist: ['*'],
  setSupportMultipleWindows: false,
  cacheEnabled: false,
  incognito: true,
  showsHorizontalScrollIndicator: false,
  showsVerticalScrollIndicator: false,
  downloadingMessage: BAIXANDO_ARQUIVO,
} satisfies WebPageProps;
