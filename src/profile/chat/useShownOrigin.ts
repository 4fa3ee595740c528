import { useRef } from 'react';
import type { WebPageProps } from '../../platform/webview';

const originOf = (url: string) => url.match(/^https?:\/\/[^/?#]+/i)?.[0].toLowerCase() ?? '';

/**
 * Tells the chat's own pages from the sites that its links lead to. Its own are those of its address's origin and of
 * the one where the first load ended. A navigation is announced while the old page still runs, so trust ends when one
 * to another site begins, and returns only once one of the chat's has loaded.
 */
export function useShownOrigin(uri: string) {
  const landed = useRef<string>(undefined);
  const isChat = useRef(true);
  const isOwn = (url: string) => [originOf(uri), landed.current].includes(originOf(url));

  const watching: Pick<WebPageProps, 'onLoad' | 'onNavigationStateChange'> = {
    onLoad: ({ nativeEvent: { url } }) => {
      landed.current ??= originOf(url) || originOf(uri);
      isChat.current = isOwn(url);
    },
    onNavigationStateChange: ({ url }) => {
      if (landed.current && !isOwn(url)) isChat.current = false;
    },
  };
  return { watching, showsChat: () => isChat.current };
}
