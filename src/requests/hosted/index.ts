export { chatPage } from './chatPage';
export { useDebouncedMessages } from './messages';
export { toAwsS3Config, uploadNotices } from './uploads';
export { BAIXANDO_ARQUIVO, usePageDownload } from './usePageDownload';
