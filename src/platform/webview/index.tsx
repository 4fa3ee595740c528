import { type ComponentRef, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { tellShown } from './tellShown';
import { unreachable } from './texts';
import type { PageHandle, PageViewProps } from './types';
import { useLivingView } from './useLivingView';
import { useNavigation } from './useNavigation';

export { unreachable } from './texts';
export type { PageHandle, PageSource, WebPageProps } from './types';

/** Shown by Android when the page starts a download. */
const downloadTexts = {
  downloadingMessage: 'Baixando o arquivo',
  lackPermissionToDownloadMessage: 'Para baixar o arquivo, permita o acesso ao armazenamento do dispositivo.',
};

/** Without a handler the library logs the address that failed, which may hold a token. */
const keepQuiet = () => undefined;

export function WebPage({ ref, renderError, onShown, ...props }: PageViewProps) {
  const page = useRef<ComponentRef<typeof WebView>>(null);
  const { source, mayStart, onLoadEnd } = useNavigation(props, page);
  const { view, replace, ...events } = useLivingView({ ...props, onLoadEnd });
  // Each time, because the view may be a new one.
  useImperativeHandle<PageHandle | null, PageHandle | null>(ref, () => page.current);
  const retry = () => (page.current ? page.current.reload() : replace());
  const isSite = props.source !== undefined && 'uri' in props.source;
  if (view === null) return renderError(unreachable, retry);
  return (
    <WebView
      key={view}
      onError={keepQuiet}
      {...downloadTexts}
      {...props}
      {...tellShown({ ...props, onShown })}
      {...events}
      source={source}
      // Otherwise the library would decide alone. It asks whether an application is there, which the phones only tell of
      // those that the project names.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={mayStart}
      // Without it iOS stops a page as soon as the finger lifts. Android doesn't know the library's word "normal".
      decelerationRate={0.998}
      // The member has seen the page already, and must not take it for an empty one.
      startInLoadingState={props.startInLoadingState || view > 0}
      // For a page that is given as a text, iOS would ask the member in the name of a made-up site.
      mediaCapturePermissionGrantType={isSite ? 'prompt' : 'deny'}
      // Otherwise iOS shows the picture of the page's own camera in a player that hides the page.
      allowsInlineMediaPlayback={isSite}
      ref={page}
      // Replaces the library's own error view, which shows technical details.
      renderError={(_domain, _code, description) => (
        <View style={StyleSheet.absoluteFill}>{renderError(description, retry)}</View>
      )}
    />
  );
}
