import { useState } from 'react';
import type { DocumentsManagerProps } from '../../../../kelvardi';
import { toAwsS3Config, uploadNotices, useDebouncedMessages, usePageDownload } from '../../hosted';
import { sendNotice } from '../../hosted/uploads';
import { useCloseScreen } from '../useCloseScreen';
import { type Captura, COMANDOS, type MensagemChatBot } from './protocol';

const DEBOUNCE_MS = 500;

/** The end of the conversation doesn't drop the file that the member has asked for just before. */
const isKept = (waiting: Partial<MensagemChatBot>, next: Partial<MensagemChatBot>) =>
  waiting.command === COMANDOS.DOWNLOAD && next.command === COMANDOS.FECHAR_CONVERSA;

/** Carries out the commands of the chatbot's page. */
export function useChatBotHandler() {
  const leave = useCloseScreen();
  const { downloading, downloadFile, afterFiles } = usePageDownload();
  const [loadingSkeleton, setLoadingSkeleton] = useState(true);
  const [showUploadComponent, setShowUploadComponent] = useState(false);
  const [captura, setCaptura] = useState<Captura>({});

  const obey = (message: Partial<MensagemChatBot>) => {
    if (message.command === COMANDOS.FECHAR_CONVERSA) void afterFiles(leave);
    if (message.command === COMANDOS.DOWNLOAD) downloadFile(message.data);
    if (message.command === COMANDOS.LOADING && message.data) setLoadingSkeleton(Boolean(message.data.show));
    if (message.command === COMANDOS.UPLOAD && message.data) {
      setCaptura(message.data);
      setShowUploadComponent(true);
    }
  };

  const notices = uploadNotices(captura.upload_url, { talkId: captura.talk_id });
  const onDeleteUploadedFile: DocumentsManagerProps['onDeleteUploadedFile'] = (deleted) => {
    notices.onDeleteUploadedFile(deleted);
    sendNotice(captura.delete_url, {
      talkId: captura.talk_id,
      files: deleted.map((file) => ({ ...file, name: file.fileName, fileKey: file.awsFileKey })),
    });
  };

  return {
    loadingDownload: downloading,
    loadingSkeleton,
    onPostMessageHandler: useDebouncedMessages(DEBOUNCE_MS, obey, isKept),
    showUploadComponent,
    awsS3Config: toAwsS3Config(captura.bucket, captura.bucket_path, captura.bucket_regiao),
    filesValidation: captura.filesValidation,
    ...notices,
    onDeleteUploadedFile,
    onFinishUpload: () => setShowUploadComponent(false),
  };
}
