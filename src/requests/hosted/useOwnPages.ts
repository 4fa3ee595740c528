import { useEffect, useRef, useState } from 'react';
import type { PageHandle, WebPageProps } from '../../platform/webview';

type OnMessage = NonNullable<WebPageProps['onMessage']>;

/** On Android a page's first command can arrive just before `onShown`, so commands wait for this time. */
const SETTLE_MS = 100;

const originOf = (url: string) => /^https?:\/\/[^/?#]+/i.exec(url)?.[0].toLowerCase();

/**
 * In a chat's web view the member can follow links to any site, but only the chat's own pages may send commands. These
 * are the pages on the site of its address, and on the site to which that address first redirected.
 */
export function useOwnPages(uri: string) {
  const landed = useRef<string>(undefined);
  const shown = useRef(uri);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const page = useRef<PageHandle>(null);
  const canGoBack = useRef(false);
  const [isElsewhere, setElsewhere] = useState(false);
  useEffect(() => () => clearTimeout(timer.current), []);

  const isOwn = (url: string) => {
    const origin = originOf(url);
    return origin !== undefined && [originOf(uri), landed.current].includes(origin);
  };

  return {
    /** For the web view. */
    page,
    onNavigationStateChange: (state: { canGoBack: boolean }) => {
      canGoBack.current = state.canGoBack;
    },
    /** Whether a link has replaced the chat by another site, which has no way back to it. */
    isElsewhere,
    /** Goes back to the page before. Without one it calls `leave`. */
    goBackOr: (leave: () => void) => (canGoBack.current ? page.current?.goBack() : leave()),
    onShown: (url: string) => {
      landed.current ??= originOf(url);
      shown.current = url;
      setElsewhere(!isOwn(url) && url !== 'about:blank');
      // A change to another of the chat's own pages doesn't cancel a waiting command.
      if (!isOwn(url)) clearTimeout(timer.current);
    },
    /** For messages, which contain the address of their page. */
    fromOwn:
      (hear: OnMessage): OnMessage =>
      (event) => {
        if (isOwn(event.nativeEvent.url)) hear(event);
      },
    /** For commands that don't contain the address of their page. */
    ifShown: (obey: () => void) => {
      clearTimeout(timer.current);
      if (isOwn(shown.current)) timer.current = setTimeout(obey, SETTLE_MS);
    },
  };
}
