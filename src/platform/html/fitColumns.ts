import type { TNode } from '@native-html/render';
import { edgesOf, LONGEST_WORD, needOf, sum } from './needOf';
import { restyle } from './restyle';

/** The edge of a cell and a letter. */
const CUT = 24;

const rowsOf = (node: TNode): TNode[] => (node.tagName === 'tr' ? [node] : node.children.flatMap(rowsOf));

/** How many rows or columns a cell takes. Some texts ask for far more than there are. */
const spanOf = ({ attributes }: TNode, direction: 'rowspan' | 'colspan') =>
  Math.min(Math.max(Number.parseInt(attributes[direction], 10) || 1, 1), 50);

/**
 * The cells, each with the columns from `start` to before `end` that it takes, and where the one before it ends. The last
 * cell of a short row reaches to the end of the table.
 */
function cellsOf(rows: TNode[], columns: number) {
  /** For each column, the first row below the cells so far. */
  const below: number[] = [];
  return rows.flatMap((row, index) => {
    let end = 0;
    return row.children
      .filter(({ tagName }) => tagName === 'td' || tagName === 'th')
      .map((cell, place, { length }) => {
        const before = end;
        while (below[end] > index) end++;
        const start = end;
        end += spanOf(cell, 'colspan');
        if (place === length - 1) while (end < columns && !(below[end] > index)) end++;
        for (let column = start; column < end; column++) below[column] = index + spanOf(cell, 'rowspan');
        return { cell, before, start, end };
      });
  });
}

type Cell = ReturnType<typeof cellsOf>[number];

/** The least width of each column. Cells over several columns widen these evenly if they need more. */
function needsOf(cells: Cell[], columns: number, textSize: number, address?: number) {
  const needs = Array<number>(columns).fill(1);
  // What has nothing beside it may break, as in other texts.
  const shared = cells.filter(({ start, end }) => end - start < columns);
  for (const { cell, start, end } of shared.sort((a, b) => a.end - a.start - (b.end - b.start))) {
    const lack = (needOf(cell, textSize, address) - sum(needs.slice(start, end))) / (end - start);
    if (lack > 0) for (let column = start; column < end; column++) needs[column] += lack;
  }
  return needs;
}

/** Columns that end where the screen does look like the last ones. Widens them until the screen cuts a word. */
function showMore(widths: number[], room: number, textSize: number) {
  const cut = CUT * textSize;
  const endOf = (column: number) => sum(widths.slice(0, column + 1));
  const atEdge = widths.findIndex((_, column) => endOf(column) > room);
  if (atEdge < 1) return widths;
  const column = room - endOf(atEdge - 1) < cut ? atEdge - 1 : atEdge;
  if (column === 0 || endOf(column) > room + cut) return widths;
  return widths.map((width) => (width * (room + cut - widths[column])) / endOf(column - 1));
}

function fitTable(table: TNode, room: number, textSize: number) {
  const rows = rowsOf(table);
  const columns = Math.max(0, ...cellsOf(rows, 0).map(({ end }) => end));
  const cells = cellsOf(rows, columns);
  // Addresses break only where there is no room for them.
  const whole = needsOf(cells, columns, textSize, LONGEST_WORD);
  const widths = sum(whole) > room ? showMore(needsOf(cells, columns, textSize), room, textSize) : whole;
  const width = Math.max(room, sum(widths));
  const edges = edgesOf(table);
  // By itself a table has no width on phones in a list item, or with margins that centre it.
  restyle(table, { width: room + edges, minWidth: width > room ? width + edges : undefined });
  for (const { cell, before, start, end } of cells) {
    // What has no cell beside it can be read without moving the table.
    const isAlone = end - start === columns;
    restyle(cell, {
      flex: undefined,
      flexShrink: 1,
      flexBasis: isAlone ? room : (width * sum(widths.slice(start, end))) / sum(widths),
      // Leaves the place of a cell that reaches down from a row above.
      marginLeft: `${(100 * sum(widths.slice(before, start))) / sum(widths)}%`,
    });
  }
}

/**
 * Makes tables as wide as the place that they stand in, and shares that out by what the words of each column need. Where
 * these have no room beside each other, as in a list of prices or with large texts, the table is as wide as they need.
 */
export function fitColumns(node: TNode, room: number, textSize: number) {
  if (node.tagName === 'table') restyle(node, { marginLeft: 0, marginRight: 0 });
  // Only cells have a width of their own.
  const inner = (Number(node.styles.nativeBlockRet.flexBasis) || room) - edgesOf(node);
  if (node.tagName === 'table') fitTable(node, inner, textSize);
  for (const child of node.children) fitColumns(child, inner, textSize);
}
