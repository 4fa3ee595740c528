import { useContentWidth } from '../../../ui/theme';

/** Sixteen to nine, across the window. */
export function useFrame() {
  const width = useContentWidth();
  return { width, height: width / (16 / 9) };
}
