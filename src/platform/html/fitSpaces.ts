import type { TNode } from '@native-html/render';
import { piecesOf } from './fitLines';

/**
 * Some editors write a fixed space for each, so that lines would end within words. Those before a number keep prices such as
 * "R$ 1.234,56" whole, but not all numbers in a row. A paragraph is read as one, because a word may follow in another
 * element.
 */
export function fitSpaces(node: TNode) {
  if (node.type !== 'text' && node.type !== 'phrasing') {
    node.children.forEach(fitSpaces);
    return;
  }
  const texts = piecesOf(node).filter((piece) => piece.type === 'text');
  const text = texts.map(({ data }) => data).join('');
  const mended = text.replace(/\u00a0(?:(?=[^ \u00a0\d])|(?<=\d\S*\u00a0))/g, ' ');
  let end = 0;
  for (const piece of texts) {
    const start = end;
    end += piece.data.length;
    Object.assign(piece, { data: mended.slice(start, end) });
  }
}
