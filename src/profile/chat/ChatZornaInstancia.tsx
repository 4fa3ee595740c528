import { useState } from 'react';
import { LoadingOpacity } from '../../components';
import { pause } from '../../core/helpers/pause';
import { DocumentsManager } from '../../forms/DocumentsManager';
import {
  BAIXANDO_ARQUIVO,
  readMessage,
  toAwsS3Config,
  uploadNotices,
  useDebouncedMessages,
  usePageDownload,
} from '../../requests';
import { ChatPage } from './ChatPage';
import { COMANDO, type MensagemChat, type ZornaData } from './protocol';

interface ChatZornaInstanciaProps {
  uri: string;
  tokenInstancia?: string;
  regiaoBucketS3?: string;
}

const DEBOUNCE_MS = 1000;

/** The chat's page, with the two things that it can ask for: the panel that uploads files, and downloads. */
export function ChatZornaInstancia({ uri, tokenInstancia, regiaoBucketS3 }: ChatZornaInstanciaProps) {
  const [zornaData, setZornaData] = useState<ZornaData>();
  const [showPanel, setShowPanel] = useState(false);
  const { downloading, downloadFile, follow, afterFiles } = usePageDownload();

  const handle = useDebouncedMessages<MensagemChat>(DEBOUNCE_MS, ({ command, data }) => {
    if (command === COMANDO.downloadArquivo) downloadFile({ fileName: data?.name, ext: data?.ext, url: data?.url });
  });
  const receive: typeof handle = (event) => {
    handle(event);
    // The page may close itself before this has been handled. Phones run timers of the same moment in any order.
    const message = readMessage<MensagemChat>(event.nativeEvent.data);
    if (message?.command === COMANDO.downloadArquivo) follow(pause(DEBOUNCE_MS + 50));
  };
  const capture = (captured: ZornaData) => {
    setZornaData(captured);
    setShowPanel(true);
  };

  return (
    <>
      <ChatPage key={uri} uri={uri} onCapture={capture} onMessage={receive} afterFiles={afterFiles} />
      <LoadingOpacity carregando={downloading} texto={BAIXANDO_ARQUIVO} />
      <DocumentsManager
        showUplodComponent={showPanel}
        awsS3Config={toAwsS3Config(zornaData?.bucket, zornaData?.bucket_path, regiaoBucketS3)}
        allowDeleteUploadFile={false}
        {...uploadNotices(zornaData?.upload_url, { callId: zornaData?.call_id }, { Authorization: tokenInstancia })}
        onFinishUpload={() => setShowPanel(false)}
      />
    </>
  );
}
