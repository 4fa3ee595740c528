import { useEffect, useRef } from 'react';
import type { WebPageProps } from '../../platform/webview';

type OnMessage = NonNullable<WebPageProps['onMessage']>;

/** On Android a page's first command can arrive a moment before the news that the page is there. */
const SETTLE_MS = 100;

const originOf = (url: string) => /^https?:\/\/[^/?#]+/i.exec(url)?.[0].toLowerCase();

/**
 * A chat's view follows every link, and shows pages of anybody. Only the chat's own are obeyed: those of its address's
 * site, and of the one to which that led when it first loaded.
 */
export function useOwnPages(uri: string) {
  const landed = useRef<string>(undefined);
  const shown = useRef(uri);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const isOwn = (url: string) => {
    const origin = originOf(url);
    return origin !== undefined && [originOf(uri), landed.current].includes(origin);
  };

  return {
    onShown: (url: string) => {
      landed.current ??= originOf(url);
      shown.current = url;
      // A move within the chat's page leaves its command waiting.
      if (!isOwn(url)) clearTimeout(timer.current);
    },
    /** Messages bear the address of the page that sent them. */
    fromOwn:
      (hear: OnMessage): OnMessage =>
      (event) => {
        if (isOwn(event.nativeEvent.url)) hear(event);
      },
    /** For a command that doesn't say where it comes from. */
    ifShown: (obey: () => void) => {
      clearTimeout(timer.current);
      if (isOwn(shown.current)) timer.current = setTimeout(obey, SETTLE_MS);
    },
  };
}
