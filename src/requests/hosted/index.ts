export { chatPage } from './chatPage';
export { readMessage, useDebouncedMessages } from './messages';
export { PageRoom } from './PageRoom';
export { SiteHeader } from './SiteHeader';
export { toAwsS3Config, uploadNotices } from './uploads';
export { useOwnPages } from './useOwnPages';
export { BAIXANDO_ARQUIVO, usePageDownload } from './usePageDownload';
export { type PageLoadEvents, usePageLoad } from './usePageLoad';
