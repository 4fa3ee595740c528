import type { ViewStyle } from 'react-native';
import { useTextSize } from '../../platform/text/size';

/**
 * For views beside each other in a row that wraps: each takes an equal share of the line. With larger texts, for which
 * they have to be wider than that, they stand one below the other.
 */
export function useLineShare(minWidth: number): ViewStyle {
  const width = minWidth * useTextSize();
  // Phones don't count the least width when they measure how high the row is, only the basis.
  return { flex: 1, flexBasis: width, minWidth: width };
}
