import type { TNode } from '@native-html/render';
import { restyle } from './restyle';

/** Two steps of a list in a word processor. */
const WIDEST = 96;

const sides = ['marginLeft', 'marginRight', 'paddingLeft', 'paddingRight'] as const;

/**
 * Narrows indents for a page of paper, beside which a phone has no room for a word. Large texts need more of it. Phones
 * also let a centred block grow beyond its place, and all of a text in an alert.
 */
export function fitIndents(node: TNode, contentWidth: number, textSize: number) {
  restyle(node, { maxWidth: '100%' });
  const widest = WIDEST / Math.max(textSize, 1);
  for (const side of sides) {
    const indent = String(node.styles.nativeBlockRet[side]);
    const unit = indent.endsWith('%') ? contentWidth / 100 : 1;
    if (Number.parseFloat(indent) * unit > widest) restyle(node, { [side]: widest });
  }
  for (const child of node.children) fitIndents(child, contentWidth, textSize);
}
