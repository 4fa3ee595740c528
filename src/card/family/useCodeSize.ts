import { useWindowDimensions } from 'react-native';

/** The side of the QR code. It fits into the window even if the phone was turned or folded after the start. */
export function useCodeSize(): number {
  const { width, height } = useWindowDimensions();
  return Math.trunc((Math.min(width, height) * 60) / 100);
}
