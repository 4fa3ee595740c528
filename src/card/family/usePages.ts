import { useRef, useState } from 'react';
import type { PageHandle, WebPageProps } from '../../platform/webview';

export type Orientacao = 'frente' | 'verso';

const EMPTY_PAGE_TITLE = 'data:text/html;charset=utf-8;base64,';

const bridgeScript = `window.cartaoRavinelSDK = window.ReactNativeWebView;
if (typeof sendHeight === 'function') sendHeight();
true;`;

const bothLoading = { frente: true, verso: true };

function readHeight(message: string, lado: Orientacao): number | undefined {
  try {
    const { orientacao, tamanho } = JSON.parse(message);
    return orientacao === lado && Number.isFinite(tamanho) && tamanho > 0 ? tamanho : undefined;
  } catch {
    return undefined;
  }
}

/** Follows the card's two pages: whether they have loaded, and the first height that each reports. */
export function usePages(onError: (failed: boolean) => void) {
  const pages = { frente: useRef<PageHandle>(null), verso: useRef<PageHandle>(null) };
  const [loading, setLoading] = useState(bothLoading);
  const [heights, setHeights] = useState<Partial<Record<Orientacao, number>>>({});
  const [failed, setFailed] = useState(false);

  const fail = () => {
    setFailed(true);
    onError(true);
  };

  const retry = () => {
    setFailed(false);
    onError(false);
    setLoading(bothLoading);
  };

  const events = (lado: Orientacao): WebPageProps => ({
    onError: fail,
    onLoadEnd: ({ nativeEvent }) => {
      pages.frente.current?.injectJavaScript(bridgeScript);
      if (lado === 'verso') pages.verso.current?.injectJavaScript(bridgeScript);
      if (nativeEvent.title === EMPTY_PAGE_TITLE) fail();
      setLoading((before) => ({ ...before, [lado]: false }));
    },
    onMessage: ({ nativeEvent }) => {
      const height = readHeight(nativeEvent.data, lado);
      if (height) setHeights((before) => (before[lado] ? before : { ...before, [lado]: height }));
    },
  });

  return { loading, heights, failed, retry, page: (lado: Orientacao) => ({ ref: pages[lado], ...events(lado) }) };
}
