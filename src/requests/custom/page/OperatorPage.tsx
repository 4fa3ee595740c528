import { useRef } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { ErrorComponent, LoadingScreen, WebView } from '../../../components';
import type { PageHandle } from '../../../platform/webview';
import { getColors, isAndroid, useStyles } from '../../../ui/theme';
import { useKeyboardHeight } from '../../hosted';
import { readMessage } from '../../hosted/messages';
import { useLeave } from '../useLeave';
import { type ArquivoPagina, previewFile, saveFile } from './pageFiles';

const EnumComandosWebView = { SAIR_WEBVIEW: 'sairWebView', DOWNLOAD: 'download-file' } as const;

const bridge = 'window.zornaSDK = window.ReactNativeWebView; true;';

function useHeightPercent() {
  const keyboard = useKeyboardHeight();
  const { height } = Dimensions.get('screen');
  return isAndroid() && keyboard > 0 ? Math.trunc(((height - keyboard) * 100) / height) : 100;
}

export function OperatorPage({ address, onShown }: { address: string; onShown: (shown: boolean) => void }) {
  const styles = useStyles(getStyles);
  const page = useRef<PageHandle>(null);
  const percent = useHeightPercent();
  const leave = useLeave();
  // A server's error page loads like any other, but has no way back of its own.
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
    <View style={{ height: `${percent}%` }}>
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
    </View>
  );
}

const getStyles = () => StyleSheet.create({ page: { backgroundColor: getColors().branco } });
