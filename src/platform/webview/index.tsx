import { type ComponentRef, type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { Notice } from '../Notice';
import { tellShown } from './tellShown';
import { unreachable } from './texts';
import type { PageHandle, WebPageProps } from './types';

export type { PageHandle, PageSource, WebPageProps } from './types';

/** Shown by Android when the page starts a download. */
const downloadTexts = {
  downloadingMessage: 'Baixando o arquivo',
  lackPermissionToDownloadMessage: 'Para baixar o arquivo, permita o acesso ao armazenamento do dispositivo.',
};

/** Without a handler the library logs the address that failed, which may hold a token. */
const keepQuiet = () => undefined;

export function WebPage({ ref, renderError, onShown, ...props }: WebPageProps & { ref?: Ref<PageHandle> }) {
  const page = useRef<ComponentRef<typeof WebView>>(null);
  useImperativeHandle<PageHandle | null, PageHandle | null>(ref, () => page.current, []);
  // Replaces the library's own error view, which shows technical details.
  const renderFailure = (_domain: unknown, _code: unknown, description: string) =>
    renderError ? (
      <View style={StyleSheet.absoluteFill}>{renderError(description)}</View>
    ) : (
      <Notice text={unreachable} />
    );
  return (
    <WebView
      onError={keepQuiet}
      {...downloadTexts}
      {...props}
      {...tellShown({ ...props, onShown })}
      // For a page that is given as a text, iOS would ask the member in the name of a made-up site.
      mediaCapturePermissionGrantType={props.source && 'html' in props.source ? 'deny' : 'prompt'}
      ref={page}
      renderError={renderFailure}
    />
  );
}
