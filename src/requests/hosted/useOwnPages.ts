import { useEffect, useRef } from 'react';
import type { WebPageProps } from '../../platform/webview';

type OnMessage = NonNullable<WebPageProps['onMessage']>;

/** On Android a page's first command can arrive a moment before `onShown`. */
const SETTLE_MS = 100;

const originOf = (url: string) => /^https?:\/\/[^/?#]+/i.exec(url)?.[0].toLowerCase();

/**
 * A chat's web view follows links to any site, but only the chat's own pages may give commands: those on the site of
 * its address, and on the one to which that address redirected at first.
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
      // Moving on within the chat's own pages doesn't cancel their command.
      if (!isOwn(url)) clearTimeout(timer.current);
    },
    /** For messages, which say which page sent them. */
    fromOwn:
      (hear: OnMessage): OnMessage =>
      (event) => {
        if (isOwn(event.nativeEvent.url)) hear(event);
      },
    /** For a command that doesn't say which page gave it. */
    ifShown: (obey: () => void) => {
      clearTimeout(timer.current);
      if (isOwn(shown.current)) timer.current = setTimeout(obey, SETTLE_MS);
    },
  };
}
