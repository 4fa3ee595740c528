import { type ComponentRef, useRef } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';

/** So many of the 49 points between the code's white frame and the end of the page may be out of sight. */
const BELOW_CODE = 40;

/** How far a page must be scrolled, at least, to show the whole code. */
const toCode = ({ height, room }: { height: number; room: number }) => Math.max(0, height - room - BELOW_CODE);

/**
 * Scrolls a page that is too high for its room no further than the code needs, and keeps the code in sight when something
 * appears above it. A member who has scrolled away from the code is left there.
 */
export function useCodeInSight() {
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const page = useRef({ height: 0, room: 0, scrolled: 0 });

  const follow = (change: { height?: number; room?: number }) => {
    const before = toCode(page.current);
    Object.assign(page.current, change);
    const now = toCode(page.current);
    // A page that gets shorter may have moved already.
    if (page.current.scrolled < Math.min(before, now) - 1) return;
    page.current.scrolled = now;
    scroll.current?.scrollTo({ y: now, animated: false });
  };

  return {
    ref: scroll,
    onLayout: ({ nativeEvent }) => follow({ room: nativeEvent.layout.height }),
    onContentSizeChange: (_, height) => follow({ height }),
    onScroll: ({ nativeEvent }) => {
      page.current.scrolled = nativeEvent.contentOffset.y;
    },
    scrollEventThrottle: 16,
  } satisfies ScrollViewProps & { ref: unknown };
}
