import type { TNode } from '@native-html/render';
import { restyleText } from './restyle';

/** How many times higher than its letters a line is at least. With less, the lines run into each other. */
const LOWEST = 1.28;

export const piecesOf = (node: TNode): TNode[] => (node.type === 'text' ? [node] : node.children.flatMap(piecesOf));

function raise(pieces: TNode[]) {
  const heights = pieces.map(({ styles: { nativeTextFlow } }) =>
    Math.max(Number(nativeTextFlow.lineHeight) || 0, LOWEST * (Number(nativeTextFlow.fontSize) || 0)),
  );
  const lineHeight = Math.max(...heights);
  for (const piece of pieces) restyleText(piece, { lineHeight });
}

/** Spacers have the size 0, at which Android's text layout ends the application. */
function enlarge(node: TNode) {
  if (!node.styles.nativeTextFlow.fontSize) restyleText(node, { fontSize: 1 });
  node.children.forEach(enlarge);
}

/** Between two line breaks phones know only one height, so the largest letters there decide. */
function raiseAll(node: TNode) {
  if (node.type !== 'text' && node.type !== 'phrasing') {
    // Gives the markers of a list their height.
    raise([node]);
    node.children.forEach(raiseAll);
    return;
  }
  const pieces = piecesOf(node);
  while (pieces.length > 0) {
    const end = pieces.findIndex(({ tagName }) => tagName === 'br');
    raise(pieces.splice(0, end < 0 ? pieces.length : end + 1));
  }
}

/** Gives all texts a size, and raises lines that are too low for their letters. */
export function fitLines(tree: TNode) {
  enlarge(tree);
  raiseAll(tree);
}
