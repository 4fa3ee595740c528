import type { TNode } from '@native-html/render';
import type { TextStyle, ViewStyle } from 'react-native';

/** These change the style of an element alone: what stands in it has already taken over what it inherits. */
export const restyle = ({ styles }: TNode, change: ViewStyle) =>
  Object.assign(styles, { nativeBlockRet: { ...styles.nativeBlockRet, ...change } });

export const restyleText = ({ styles }: TNode, change: TextStyle) =>
  Object.assign(styles, { nativeTextFlow: { ...styles.nativeTextFlow, ...change } });
