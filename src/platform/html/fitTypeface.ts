import type { TNode } from '@native-html/render';
import { restyleText } from './restyle';

/** Gives bold letters the family that a typeface has for them. */
export function fitTypeface(node: TNode, boldFamily: string) {
  const { fontWeight } = node.styles.nativeTextFlow;
  if (fontWeight === 'bold' || Number(fontWeight) >= 600)
    restyleText(node, { fontFamily: boldFamily, fontWeight: 'normal' });
  for (const child of node.children) fitTypeface(child, boldFamily);
}
