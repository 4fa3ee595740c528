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
  const events = {
    onLost: () => setState('loading'),
    onError: () => setState('failed'),
    onHttpError: () => {
      isErrorPage.current = true;
    },
    onLoad: () => {
      setState(isErrorPage.current ? 'failed' : 'shown');
      isErrorPage.current = false;
    },
  } satisfies WebPageProps;
  return { state, events };
}

export type PageLoadEvents = ReturnType<typeof usePageLoad>['events'];
