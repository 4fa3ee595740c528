import { useCallback, useMemo, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

interface ScrolledHeaderOptions {
  subtitle?: string;
  /** How far the member must scroll until the big title above the list is out of sight. */
  threshold?: number;
}

type Position = 'top' | 'moved' | 'pastTitle';

function follow(position: Position, y: number, threshold: number): Position {
  if (y <= 0) return 'top';
  return y > threshold || position === 'pastTitle' ? 'pastTitle' : 'moved';
}

/**
 * Shows a screen's title in the header after the big title above its list has scrolled out of sight. Pass `header` to
 * the `DinamicHeader` and `scrolling` to the list. Call `showTitle` while the list is not shown.
 */
export function useScrolledHeader(title = '', { subtitle = '', threshold = 20 }: ScrolledHeaderOptions = {}) {
  const [position, setPosition] = useState<Position>('top');
  const reset = useCallback(() => setPosition('top'), []);
  const showTitle = useCallback(() => setPosition('pastTitle'), []);
  const scrolling = useMemo(() => {
    const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { y } = nativeEvent.contentOffset;
      setPosition((current) => follow(current, y, threshold));
    };
    return { onScroll, scrollEventThrottle: 8 };
  }, [threshold]);

  const titles = position === 'pastTitle' ? { title, subtitle } : { title: '', subtitle: '' };
  return { header: { showLine: position !== 'top', ...titles }, scrolling, reset, showTitle };
}

export type ScrolledHeader = ReturnType<typeof useScrolledHeader>;
