import type { TNode } from '@native-html/render';
import { piecesOf } from './fitLines';

const SMALLEST_PICTURE = 48;

/** Letters in a row. More without a space may break. */
export const LONGEST_WORD = 24;

/** An address may break sooner, if there is no room for more of it. */
const ADDRESS = 10;

/** A price such as "R$ 1.200,00" and ages such as "00 a 18 anos" stay on one line. */
const breaks = /(?<!R\$)(?<!\d a) (?!a \d|anos)|(?<=-)(?!\d)/;

/** The widest letter of each group, for a text of the size 1 in our typeface. */
const letterGroups: [string, number][] = [
  ['\uFEFF', 0],
  [' \u00a0.,:;()-ijlIJ', 0.32],
  ['frt/', 0.41],
  ['csvxyz', 0.52],
  ['0123456789$', 0.58],
  ['DGHNOQU', 0.78],
  ['mwMW%@…—', 0.94],
];
const OTHER_LETTERS = 0.65;

const letterWidths = new Map(letterGroups.flatMap(([letters, width]) => [...letters].map((letter) => [letter, width])));

/** How much wider bold letters are. */
const BOLD = 1.08;

export const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

function widthOf(word: string, address: number) {
  const unbroken = word.slice(0, /@|www\.|\/\//.test(word) ? address : LONGEST_WORD);
  return sum([...unbroken].map((letter) => letterWidths.get(letter) ?? OTHER_LETTERS));
}

function sizeOf({ styles: { nativeTextFlow } }: TNode) {
  const isBold = /bold/i.test(`${nativeTextFlow.fontFamily} ${nativeTextFlow.fontWeight}`);
  return Number(nativeTextFlow.fontSize) * (isBold ? BOLD : 1);
}

/** What margins, borders and paddings take of the width of an element. */
export function edgesOf({ styles: { nativeBlockRet: style } }: TNode) {
  const margins = [style.marginLeft, style.marginRight];
  const borders = [style.borderLeftWidth, style.borderRightWidth];
  const paddings = [style.paddingLeft, style.paddingRight];
  return sum([...margins, ...borders, ...paddings].map((edge) => Number(edge) || 0));
}

/** The least width at which the words and prices of an element stay whole, and so many letters of an address. */
export function needOf(node: TNode, textSize: number, address = ADDRESS): number {
  if (node.tagName === 'img') return SMALLEST_PICTURE;
  if (node.type !== 'text' && node.type !== 'phrasing')
    return edgesOf(node) + Math.max(0, ...node.children.map((child) => needOf(child, textSize, address)));
  // Editors often divide a word among several elements.
  const pieces = piecesOf(node);
  const text = pieces.map((piece) => (piece.type === 'text' && piece.tagName !== 'br' ? piece.data : ' ')).join('');
  const widths = text.split(breaks).map((word) => widthOf(word, address));
  return Math.ceil(textSize * Math.max(...pieces.map(sizeOf)) * Math.max(...widths));
}
