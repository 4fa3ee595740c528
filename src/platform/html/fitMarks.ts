import type { TNode } from '@native-html/render';
import { restyle } from './restyle';

/** The room for "10." or "viii.", and for "XXVIII." */
const ROOM = 30;
const ROMAN_ROOM = 45;

const types = new Map([
  ['1', 'decimal'],
  ['a', 'lower-alpha'],
  ['A', 'upper-alpha'],
  ['i', 'lower-roman'],
  ['I', 'upper-roman'],
]);

/**
 * Gives lists the marks that they ask for, as texts refer to their clauses by these. Numbers and letters get room that
 * grows with the text.
 */
export function fitMarks(node: TNode, textSize: number) {
  for (const child of node.children) fitMarks(child, textSize);
  const { tagName, attributes, styles } = node;
  if (tagName !== 'ol' && tagName !== 'ul') return;
  // Without marks of its own, a list would take over those of the list around it.
  const ownStyle = /list-style-type/i.test(attributes.style) ? styles.webTextFlow.listStyleType : undefined;
  const listStyleType = ownStyle ?? types.get(attributes.type);
  Object.assign(styles, { webTextFlow: { ...styles.webTextFlow, listStyleType } });
  if (tagName === 'ul') return;
  const room = textSize * (listStyleType?.endsWith('roman') ? ROMAN_ROOM : ROOM);
  restyle(node, { paddingLeft: Math.max(Number(styles.nativeBlockRet.paddingLeft) || 0, room) });
}
