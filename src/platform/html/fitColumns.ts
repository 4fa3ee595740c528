import type { TNode } from '@native-html/render';
import type { ViewStyle } from 'react-native';

/** The width of a letter, with room for the edges of the cell. */
const LETTER = 8;

/** In letters. A longer word, such as an address, would leave the other columns no room. */
const NARROWEST = 4;
const WIDEST = 20;
const PICTURE = 10;

const MORE_THAN_ANY_SCREEN = 5000;

function longestWord(node: TNode): number {
  if (node.tagName === 'img') return PICTURE;
  if (node.type === 'text') return Math.max(...node.data.split(/ |(?<=-)/).map(({ length }) => length));
  return Math.max(0, ...node.children.map(longestWord));
}

const rowsOf = (node: TNode): TNode[] => (node.tagName === 'tr' ? [node] : node.children.flatMap(rowsOf));

/** How many rows or columns a cell takes. Some texts ask for far more than there are. */
const spanOf = ({ attributes }: TNode, direction: 'rowspan' | 'colspan') =>
  Math.min(Math.max(Number.parseInt(attributes[direction], 10) || 1, 1), 50);

/** The cells, each with the columns from `start` to before `end` that it takes, and where the one before it ends. */
function cellsOf(rows: TNode[]) {
  /** For each column, the first row below the cells so far. */
  const below: number[] = [];
  return rows.flatMap((row, index) => {
    let end = 0;
    return row.children
      .filter(({ tagName }) => tagName === 'td' || tagName === 'th')
      .map((cell) => {
        const before = end;
        while (below[end] > index) end++;
        const start = end;
        end += spanOf(cell, 'colspan');
        for (let column = start; column < end; column++) below[column] = index + spanOf(cell, 'rowspan');
        return { cell, before, start, end };
      });
  });
}

const restyle = ({ styles }: TNode, change: ViewStyle) =>
  Object.assign(styles, { nativeBlockRet: { ...styles.nativeBlockRet, ...change } });

/**
 * Makes tables as wide as the place that they stand in, and shares that out by the longest words of the columns. Where
 * these have no room beside each other, as with large texts, the last ones come below the first.
 */
export function fitColumns(node: TNode, textSize: number) {
  for (const child of node.children) fitColumns(child, textSize);
  if (node.tagName !== 'table') return;
  // By itself a table has no width on phones in a list item, or with margins that centre it.
  restyle(node, { width: MORE_THAN_ANY_SCREEN, maxWidth: '100%', marginLeft: 0, marginRight: 0 });
  const rows = rowsOf(node);
  for (const row of rows) restyle(row, { flexWrap: 'wrap' });
  const cells = cellsOf(rows);
  const widths = Array<number>(Math.max(0, ...cells.map(({ end }) => end))).fill(NARROWEST);
  for (const { cell, start, end } of cells)
    if (end - start === 1) widths[start] = Math.min(Math.max(longestWord(cell), widths[start]), WIDEST);
  const lettersOf = (start?: number, end?: number) => widths.slice(start, end).reduce((sum, width) => sum + width, 0);
  for (const { cell, before, start, end } of cells) {
    const letters = lettersOf(start, end);
    restyle(cell, {
      flex: undefined,
      flexGrow: letters,
      flexShrink: 1,
      flexBasis: letters * LETTER * textSize,
      // Leaves the place of a cell that reaches down from a row above.
      marginLeft: `${(100 * lettersOf(before, start)) / lettersOf()}%`,
    });
  }
}
