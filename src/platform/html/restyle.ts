import type { TNode } from '@native-html/render';
import type { ViewStyle } from 'react-native';

/** Changes the style of an element alone: what stands in it has already taken over what it inherits. */
export const restyle = ({ styles }: TNode, change: ViewStyle) =>
  Object.assign(styles, { nativeBlockRet: { ...styles.nativeBlockRet, ...change } });
