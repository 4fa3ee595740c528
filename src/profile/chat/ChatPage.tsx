import { useState } from 'react';
import { DinamicHeader, KeyboardRoom, WebView } from '../../components';
import type { WebPageProps } from '../../platform/webview';
import { chatPage, useLeave, useOwnPages } from '../../requests';
import { getUrlComando, getZornaData, isUrlComando, URL_COMANDO, type ZornaData } from './protocol';

interface ChatPageProps extends Required<Pick<WebPageProps, 'onMessage'>> {
  uri: string;
  onCapture: (zornaData: ZornaData) => void;
}

/** The view of one address, with the commands that its page gives as addresses. */
export function ChatPage({ uri, onCapture, onMessage }: ChatPageProps) {
  const leave = useLeave();
  const { onShown, fromOwn, ifShown } = useOwnPages(uri);
  // A page that is still loading or has failed can't send its close command.
  const [loading, setLoading] = useState(true);
  const [failed, setFailed] = useState(false);

  const filter: WebPageProps['onShouldStartLoadWithRequest'] = ({ url, isTopFrame = true }) => {
    if (!isUrlComando(url)) return true;
    if (url === URL_COMANDO.fecharApp) leave();
    // A capture gets the member's files and the instance's token, and a frame inside the page may be anybody's.
    const zornaData = isTopFrame && getUrlComando(url) === URL_COMANDO.capturarArquivo && getZornaData(url);
    if (zornaData) ifShown(() => onCapture(zornaData));
    return false;
  };

  return (
    <KeyboardRoom>
      {(loading || failed) && <DinamicHeader showLine />}
      <WebView
        {...chatPage}
        source={{ uri }}
        onShouldStartLoadWithRequest={filter}
        onShown={onShown}
        onMessage={fromOwn(onMessage)}
        onLoadEnd={() => setLoading(false)}
        onError={() => setFailed(true)}
        onHttpError={() => setFailed(true)}
      />
    </KeyboardRoom>
  );
}
