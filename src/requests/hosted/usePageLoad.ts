import { useRef, useState } from 'react';
import type { WebPageProps } from '../../platform/webview';

/**
 * Follows the loads of a page that has its own back button. Until it shows, and after a failure, the member needs ours.
 * `events` are for its web view.
 */
export function usePageLoad() {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  // The web view reports a server's error page as loaded, but such a page has no back button.
  const isErrorPage = useRef(false);
  const go = (next: typeof state) => {
    isErrorPage.current = false;
    setState(next);
  };
  const events = {
    onLost: () => go('loading'),
    onError: () => go('failed'),
    onHttpError: () => {
      isErrorPage.current = true;
    },
    onLoad: () => go(isErrorPage.current ? 'failed' : 'shown'),
  } satisfies WebPageProps;
  return { state, events };
}

export type PageLoadEvents = ReturnType<typeof usePageLoad>['events'];
