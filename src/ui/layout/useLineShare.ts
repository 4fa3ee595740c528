import type { ViewStyle } from 'react-native';
import { useTextSize } from '../../platform/text/size';

/**
 * For views beside each other in a row that wraps: each takes an equal share of the line. With larger texts, for which
 * they have to be wider than that, they stand one below the other.
 */
export function useLineShare(minWidth: number): ViewStyle {
  const width = minWidth * useTextSize();
  // Phones measure how high the row is without `minWidth`. Nor do they follow a `flexBasis` that changes with the text
  // size while the row is shown.
  return { flexGrow: 1, width, minWidth: width };
}
