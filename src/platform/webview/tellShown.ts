import type { WebPageProps } from './types';

const SHOWN = 'page-shown';

/** Also reports at `pageshow`, because the scripts of a page from the cache don't run again. */
const script = `(() => {
  const bridge = window.webkit.messageHandlers.ReactNativeWebView;
  const tell = bridge.postMessage.bind(bridge, '${SHOWN}');
  window.addEventListener('pageshow', () => tell());
  tell();
})();`;

type Telling = Pick<WebPageProps, 'onShown' | 'onMessage' | 'injectedJavaScriptBeforeContentLoaded'>;

/** A script in the page reports it, because iOS also reports the start of a load for links to files. */
export const tellShown = ({ onShown, onMessage, injectedJavaScriptBeforeContentLoaded = '' }: Telling) =>
  onShown && {
    injectedJavaScriptBeforeContentLoaded: script + injectedJavaScriptBeforeContentLoaded,
    onMessage: (event: Parameters<NonNullable<WebPageProps['onMessage']>>[0]) => {
      if (event.nativeEvent.data === SHOWN) onShown(event.nativeEvent.url);
      else onMessage?.(event);
    },
  };
