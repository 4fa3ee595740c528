import type { TNode } from '@native-html/render';
import { restyle } from './restyle';

/** The room for a mark and for each of its digits, in sizes of its text. */
const MARK = 1;
const DIGIT = 0.57;

/** "XXVIII" is as wide. */
const ROMAN_DIGITS = 4;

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
  const { tagName, attributes, styles, children } = node;
  if (tagName !== 'ol' && tagName !== 'ul') return;
  // Without marks of its own, a list would take over those of the list around it.
  const ownStyle = /list-style-type/i.test(attributes.style) ? styles.webTextFlow.listStyleType : undefined;
  const listStyleType = ownStyle ?? types.get(attributes.type);
  Object.assign(styles, { webTextFlow: { ...styles.webTextFlow, listStyleType } });
  if (tagName === 'ul') return;
  const last = children.length + (Number(attributes.start) || 1) - 1;
  const digits = listStyleType?.endsWith('roman') ? ROMAN_DIGITS : `${last}`.length;
  const room = textSize * Number(styles.nativeTextFlow.fontSize) * (MARK + DIGIT * digits);
  restyle(node, { paddingLeft: Math.max(Number(styles.nativeBlockRet.paddingLeft) || 0, room) });
}
