import { type ComponentRef, type Ref, useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import { Notice } from '../Notice';
import { unreachable } from './texts';
import type { PageHandle, WebPageProps } from './types';

export type { PageHandle, PageSource, WebPageProps } from './types';

/** What Android says when the page starts a download. */
const downloadTexts = {
  downloadingMessage: 'Baixando o arquivo',
  lackPermissionToDownloadMessage: 'Para baixar o arquivo, permita o acesso ao armazenamento do dispositivo.',
};

/** In place of the library's technical one. */
const renderError = () => <Notice text={unreachable} />;

export function WebPage({ ref, ...props }: WebPageProps & { ref?: Ref<PageHandle> }) {
  const page = useRef<ComponentRef<typeof WebView>>(null);
  useImperativeHandle<PageHandle | null, PageHandle | null>(ref, () => page.current, []);
  return <WebView {...downloadTexts} {...props} ref={page} renderError={renderError} />;
}
