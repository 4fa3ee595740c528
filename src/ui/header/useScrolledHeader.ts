import { useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** How far a list scrolls until its own big title is out of sight. */
const TITLE_HEIGHT = 20;

const atTop = { showLine: false, title: '' };

function follow(header: typeof atTop, y: number, title: string): typeof atTop {
  if (y <= 0) return atTop;
  if (y > TITLE_HEIGHT && !header.title) return { showLine: true, title };
  return header.showLine ? header : { ...header, showLine: true };
}

/**
 * For a screen whose big title scrolls away with its list: the header then takes the title over, until the list is back
 * at its top. `header` goes to the `DinamicHeader` and `scrolling` to the list.
 */
export function useScrolledHeader(title: string) {
  const [header, setHeader] = useState(atTop);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    setHeader((current) => follow(current, y, title));
  };
  return { header, scrolling: { onScroll, scrollEventThrottle: 8 } };
}
