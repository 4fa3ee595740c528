import type { TNode } from '@native-html/render';
import { piecesOf } from './fitLines';

/** Fixed spaces before a word, and those behind a long word or three numbers. */
const needless = /\u00a0(?:(?=[^\s\d])|(?<=\S{6}\u00a0|(?:\d\S*\u00a0){3}))/g;

/**
 * Some editors write a fixed space for each, so that lines would end within words. Those that stay keep "R$ 1.234,56" and
 * "0800 123 4567" whole. A paragraph is read as one, because a word may follow in another element.
 */
export function fitSpaces(node: TNode) {
  if (node.type !== 'text' && node.type !== 'phrasing') {
    node.children.forEach(fitSpaces);
    return;
  }
  const texts = piecesOf(node).filter((piece) => piece.type === 'text');
  const text = texts.map(({ data }) => data).join('');
  const mended = text.replace(needless, ' ');
  let end = 0;
  for (const piece of texts) {
    const start = end;
    end += piece.data.length;
    Object.assign(piece, { data: mended.slice(start, end) });
  }
}
