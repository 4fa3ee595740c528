import { useWindowDimensions } from 'react-native';

/** Texts follow the phone's setting up to this size. With larger ones a heading alone would fill a small phone. */
export const MAX_TEXT_SIZE = 2;

/** With larger texts, headings that stay while a list scrolls would leave it no room on a small phone. */
const MAX_WITH_FIXED_HEADINGS = 1.5;

/** How many times larger than normal texts are, for what has to grow with them. */
export const useTextSize = (): number => Math.min(useWindowDimensions().fontScale, MAX_TEXT_SIZE);

/** No phone is lower upright, but many are sideways, or with another application beside this one. */
const LOW = 480;

export const useIsWindowLow = (): boolean => useWindowDimensions().height < LOW;

/** Whether what stands above a list may stay while the list scrolls: not with large texts, and not in a low window. */
export function useFixedHeadings(): boolean {
  const isLow = useIsWindowLow();
  return useTextSize() <= MAX_WITH_FIXED_HEADINGS && !isLow;
}
