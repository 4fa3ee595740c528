import { useRef, useState } from 'react';
import { unreachable } from './texts';
import type { WebPageProps } from './types';

/** Milliseconds after its load in which a page still builds itself up, and may take too much memory. */
const SETTLING = 5000;

const ended = { url: '', title: '', loading: false, canGoBack: false, canGoForward: false };

/**
 * A phone short of memory ends the process behind a web view, which then stays white and can't load again. So a new view
 * takes its place. If its process ends too, before the page has settled, the page itself is the cause: that counts as a
 * failed load, and `view` is null. Otherwise `view` is the key.
 */
export function useLivingView({ onLost, onError, onLoadEnd, onNavigationStateChange }: WebPageProps) {
  const [view, setView] = useState<number | null>(0);
  const settledAt = useRef(0);

  const replace = () => {
    settledAt.current = Number.POSITIVE_INFINITY;
    setView(Date.now());
    onNavigationStateChange?.(ended);
    onLost?.();
  };

  const onEnd = () => {
    if (Date.now() >= settledAt.current) return replace();
    setView(null);
    onError?.({ nativeEvent: { url: '', code: -1, description: unreachable } });
    onLoadEnd?.({ nativeEvent: ended });
  };

  return {
    view,
    replace,
    onContentProcessDidTerminate: onEnd,
    onRenderProcessGone: onEnd,
    onLoadEnd: (event: Parameters<NonNullable<typeof onLoadEnd>>[0]) => {
      if (settledAt.current === Number.POSITIVE_INFINITY) settledAt.current = Date.now() + SETTLING;
      onLoadEnd?.(event);
    },
  };
}
