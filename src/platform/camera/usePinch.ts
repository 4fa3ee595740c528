import { useRef, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';

/** The share of the camera's range that is added when the fingers' distance doubles. */
const STEP = 0.25;

/** A zoom from 0 to 1, and the touch handlers of the view in which two fingers change it. */
export function usePinch() {
  const [zoom, setZoom] = useState(0);
  const start = useRef<{ distance: number; zoom: number }>(null);

  const onTouchMove = ({ nativeEvent }: GestureResponderEvent) => {
    const [first, second] = nativeEvent.touches;
    if (!second) return;
    const distance = Math.max(1, Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY));
    start.current ??= { distance, zoom };
    const wanted = start.current.zoom + STEP * Math.log2(distance / start.current.distance);
    setZoom(Math.min(1, Math.max(0, wanted)));
  };
  const onTouchStart = () => {
    start.current = null;
  };
  return { zoom, touches: { onTouchStart, onTouchMove } };
}
