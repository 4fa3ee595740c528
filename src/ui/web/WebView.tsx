import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type PageHandle, unreachable, WebPage, type WebPageProps } from '../../platform/webview';
import { ErrorComponent, LoadingOpacity } from '../feedback';
import { useStyles } from '../theme';

interface WebViewProps extends Omit<WebPageProps, 'mixedContentMode'> {
  /** Reaches the page itself: scripts, messages, reload. */
  ref?: Ref<PageHandle>;
  mixContentMode?: WebPageProps['mixedContentMode'];
  /** Covers the page with a loading view until it has first loaded. */
  renderLoadingOpacity?: boolean;
}

const anyWebAddress = ['https://*', 'http://*'];

const renderFailure = (_description: string, retry: () => void) => (
  <ErrorComponent mensagem={unreachable} callback={retry} />
);

/** A web page inside a screen. Secure pages can't load insecure content, and no page can read the phone's files. */
export function WebView({
  ref,
  style,
  containerStyle,
  originWhitelist = anyWebAddress,
  setSupportMultipleWindows = true,
  allowFileAccess = false,
  mixContentMode = 'never',
  cacheEnabled = true,
  incognito = false,
  renderLoadingOpacity = true,
  renderError = renderFailure,
  onLoadEnd,
  ...page
}: WebViewProps) {
  const styles = useStyles(getStyles);
  const [loading, setLoading] = useState(true);
  return (
    <View style={styles.screen}>
      <LoadingOpacity carregando={loading && renderLoadingOpacity} />
      <WebPage
        {...page}
        ref={ref}
        style={[styles.page, style]}
        containerStyle={[styles.container, containerStyle]}
        originWhitelist={originWhitelist}
        setSupportMultipleWindows={setSupportMultipleWindows}
        allowFileAccess={allowFileAccess}
        mixedContentMode={mixContentMode}
        cacheEnabled={cacheEnabled}
        incognito={incognito}
        renderError={renderError}
        onLoadEnd={(event) => {
          setLoading(false);
          onLoadEnd?.(event);
        }}
      />
    </View>
  );
}

const getStyles = () =>
  StyleSheet.create({ screen: { flex: 1 }, page: { opacity: 0.99 }, container: { overflow: 'hidden' } });
