import type { WebPageProps } from './types';

const SHOWN = 'page-shown';

/** Also reports at `pageshow`, because a page that comes back from the cache doesn't run its scripts again. */
const script = `(() => {
  const bridge = window.webkit.messageHandlers.ReactNativeWebView;
  const tell = bridge.postMessage.bind(bridge, '${SHOWN}');
  window.addEventListener('pageshow', () => tell());
  tell();
})();`;

type Telling = Pick<WebPageProps, 'onShown' | 'onMessage' | 'injectedJavaScriptBeforeContentLoaded'>;

/** The page reports itself, because iOS reports the start of a load for links to files too. */
export const tellShown = ({ onShown, onMessage, injectedJavaScriptBeforeContentLoaded = '' }: Telling) =>
  onShown && {
    injectedJavaScriptBeforeContentLoaded: script + injectedJavaScriptBeforeContentLoaded,
    onMessage: (event: Parameters<NonNullable<WebPageProps['onMessage']>>[0]) => {
      if (event.nativeEvent.data === SHOWN) onShown(event.nativeEvent.url);
      else onMessage?.(event);
    },
  };
