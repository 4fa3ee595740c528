import type { WebPageProps } from './types';

const SHOWN = 'page-shown';

/** Tells at each showing: a page that comes back from the cache runs no script again. */
const script = `(() => {
  const bridge = window.webkit.messageHandlers.ReactNativeWebView;
  const tell = bridge.postMessage.bind(bridge, '${SHOWN}');
  window.addEventListener('pageshow', () => tell());
  tell();
})();`;

type Telling = Pick<WebPageProps, 'onShown' | 'onMessage' | 'injectedJavaScriptBeforeContentLoaded'>;

/** Each page tells of itself: iOS announces every link that is followed, also one that leads to a file. */
export const tellShown = ({ onShown, onMessage, injectedJavaScriptBeforeContentLoaded = '' }: Telling) =>
  onShown && {
    injectedJavaScriptBeforeContentLoaded: script + injectedJavaScriptBeforeContentLoaded,
    onMessage: (event: Parameters<NonNullable<WebPageProps['onMessage']>>[0]) => {
      if (event.nativeEvent.data === SHOWN) onShown(event.nativeEvent.url);
      else onMessage?.(event);
    },
  };
