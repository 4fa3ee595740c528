import { DinamicHeader, WebView } from '../../components';
import type { WebPageProps } from '../../platform/webview';
import { chatPage, PageRoom, SiteHeader, useCloseScreen, useOwnPages, usePageLoad } from '../../requests';
import { getUrlComando, getZornaData, isUrlComando, URL_COMANDO, type ZornaData } from './protocol';

interface ChatPageProps extends Required<Pick<WebPageProps, 'onMessage'>> {
  uri: string;
  onCapture: (zornaData: ZornaData) => void;
  /** Calls `leave` once the page's files are there. */
  afterFiles: (leave: () => void) => void;
}

/** Shows the chat's page. The page sends commands to the application by opening special addresses. */
export function ChatPage({ uri, onCapture, onMessage, afterFiles }: ChatPageProps) {
  const leave = useCloseScreen();
  const { page, isElsewhere, goBackOr, onShown, onNavigationStateChange, fromOwn, ifShown } = useOwnPages(uri);
  const { state, events } = usePageLoad();

  const filter: WebPageProps['onShouldStartLoadWithRequest'] = ({ url, isTopFrame }) => {
    if (!isUrlComando(url)) return true;
    if (url === URL_COMANDO.fecharApp) afterFiles(leave);
    // Only the page itself may do this, because a capture gets the member's files and the token. A frame inside the
    // page may come from any site.
    const zornaData = isTopFrame && getUrlComando(url) === URL_COMANDO.capturarArquivo && getZornaData(url);
    if (zornaData) ifShown(() => onCapture(zornaData));
    return false;
  };

  return (
    <PageRoom>
      {isElsewhere && <SiteHeader onBack={() => goBackOr(leave)} />}
      {state !== 'shown' && !isElsewhere && <DinamicHeader showLine />}
      <WebView
        {...chatPage}
        {...events}
        ref={page}
        source={{ uri }}
        onShouldStartLoadWithRequest={filter}
        onShown={onShown}
        onNavigationStateChange={onNavigationStateChange}
        onMessage={fromOwn(onMessage)}
      />
    </PageRoom>
  );
}
