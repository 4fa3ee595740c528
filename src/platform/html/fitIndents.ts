import type { TNode } from '@native-html/render';

/** Two steps of a list in a word processor. */
const WIDEST = 96;

/** Narrows indents for a page of paper, beside which a phone has room for a single letter. */
export function fitIndents({ styles, children }: TNode) {
  const { marginLeft } = styles.nativeBlockRet;
  if (Number(marginLeft) > WIDEST)
    Object.assign(styles, { nativeBlockRet: { ...styles.nativeBlockRet, marginLeft: WIDEST } });
  children.forEach(fitIndents);
}
