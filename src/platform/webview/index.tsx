import { type ComponentRef, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { tellShown } from './tellShown';
import { unreachable } from './texts';
import type { PageHandle, PageViewProps } from './types';
import { useLivingView } from './useLivingView';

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
  const { view, replace, ...events } = useLivingView(props);
  // Each time, because the view may be a new one.
  useImperativeHandle<PageHandle | null, PageHandle | null>(ref, () => page.current);
  const retry = () => (page.current ? page.current.reload() : replace());
  if (view === null) return renderError(unreachable, retry);
  return (
    <WebView
      key={view}
      onError={keepQuiet}
      {...downloadTexts}
      {...props}
      {...tellShown({ ...props, onShown })}
      {...events}
      // The member has seen the page already, and must not take it for an empty one.
      startInLoadingState={props.startInLoadingState || view > 0}
      // For a page that is given as a text, iOS would ask the member in the name of a made-up site.
      mediaCapturePermissionGrantType={props.source && 'html' in props.source ? 'deny' : 'prompt'}
      ref={page}
      // Replaces the library's own error view, which shows technical details.
      renderError={(_domain, _code, description) => (
        <View style={StyleSheet.absoluteFill}>{renderError(description, retry)}</View>
      )}
    />
  );
}
