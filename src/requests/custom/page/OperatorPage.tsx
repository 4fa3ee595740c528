import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { ErrorComponent, LoadingScreen, WebView } from '../../../components';
import type { PageHandle } from '../../../platform/webview';
import { getColors, useStyles } from '../../../ui/theme';
import { readMessage } from '../../hosted/messages';
import { PageRoom } from '../PageRoom';
import { useLeave } from '../useLeave';
import { type ArquivoPagina, usePageFiles } from './usePageFiles';

const EnumComandosWebView = { SAIR_WEBVIEW: 'sairWebView', DOWNLOAD: 'download-file' } as const;

const bridge = 'window.zornaSDK = window.ReactNativeWebView; true;';

export function OperatorPage({ address, onShown }: { address: string; onShown: (shown: boolean) => void }) {
  const styles = useStyles(getStyles);
  const page = useRef<PageHandle>(null);
  const leave = useLeave();
  const { saveFile, previewFile } = usePageFiles();
  // The web view reports a server's error page as loaded, but such a page has no back button.
  const isErrorPage = useRef(false);

  const onLoad = () => {
    onShown(!isErrorPage.current);
    isErrorPage.current = false;
  };

  const receive = async (text: string) => {
    const message = readMessage<ArquivoPagina & { type: string; command: string }>(text);
    if (message?.type === EnumComandosWebView.DOWNLOAD) await saveFile(message);
    if (message?.command === EnumComandosWebView.SAIR_WEBVIEW) leave();
  };

  return (
    <PageRoom>
      <WebView
        ref={page}
        source={{ uri: address }}
        style={styles.page}
        injectedJavaScript={bridge}
        renderLoadingOpacity={false}
        startInLoadingState
        renderLoading={() => <LoadingScreen />}
        renderError={(description) => <ErrorComponent mensagem={description} callback={() => page.current?.reload()} />}
        onLoad={onLoad}
        onHttpError={() => {
          isErrorPage.current = true;
        }}
        onError={() => onShown(false)}
        onMessage={({ nativeEvent }) => void receive(nativeEvent.data)}
        onFileDownload={({ nativeEvent }) => void previewFile(nativeEvent.downloadUrl)}
      />
    </PageRoom>
  );
}

const getStyles = () => StyleSheet.create({ page: { backgroundColor: getColors().branco } });
