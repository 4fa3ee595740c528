import { useCallback, useMemo, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

interface ScrolledHeaderOptions {
  subtitle?: string;
  /** How far the list scrolls until its own big title is out of sight. */
  threshold?: number;
}

type Position = 'top' | 'moved' | 'pastTitle';

function follow(position: Position, y: number, threshold: number): Position {
  if (y <= 0) return 'top';
  return y > threshold || position === 'pastTitle' ? 'pastTitle' : 'moved';
}

/**
 * Shows a screen's title in the header while the big title above its list is scrolled out of sight. Give `header` to
 * the `DinamicHeader` and `scrolling` to the list. `showTitle` is for a screen without its list.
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
