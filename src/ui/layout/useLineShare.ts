import type { ViewStyle } from 'react-native';
import { useTextSize } from '../../platform/text/size';

/**
 * For views beside each other in a row that wraps: each takes an equal share of the line. With larger texts, for which
 * they have to be wider than that, they stand one below the other.
 */
export const useLineShare = (minWidth: number): ViewStyle => ({ flex: 1, minWidth: minWidth * useTextSize() });
