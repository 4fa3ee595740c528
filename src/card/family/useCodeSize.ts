import { useWindowDimensions } from 'react-native';

/** The side of the QR code. A low window, as of a phone that was turned, has room for less between its bars. */
export function useCodeSize(): number {
  const { width, height } = useWindowDimensions();
  return Math.trunc(Math.min(width * 0.6, height * 0.5));
}
