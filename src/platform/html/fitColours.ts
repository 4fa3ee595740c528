import type { TNode } from '@native-html/render';
import { type ColorValue, processColor } from 'react-native';
import { restyleText } from './restyle';

/** Letters that are lighter than this can't be read on a background that is so too. */
const LIGHT = 0.71;

/** From 0 for black to 1 for white. What phones don't draw, such as a gradient, shows what is behind it. */
function lightnessOf(colour: ColorValue | undefined, behind: number) {
  const argb = processColor(colour);
  if (typeof argb !== 'number') return behind;
  const [alpha, red, green, blue] = [24, 16, 8, 0].map((shift) => ((argb >>> shift) & 255) / 255);
  const lightness = 0.2126 * red + 0.7152 * green + 0.0722 * blue;
  return alpha * lightness + (1 - alpha) * behind;
}

interface Place {
  /** The colour of texts that set none themselves. */
  ordinary?: ColorValue;
  /** The colour that the letters ask for. */
  color?: ColorValue;
  /** How light the background is. */
  behind: number;
  /** Within a link, what is around it. */
  outside?: Place;
}

const fitLetters = ({ ordinary, color, behind }: Place) =>
  behind > LIGHT && lightnessOf(color, behind) > LIGHT ? ordinary : color;

/**
 * Gives a link the colour of the letters around it where ours is far harder to read than on white, as in a box of the
 * operator's colour.
 */
function fitLink(node: TNode, around: ColorValue | undefined, behind: number) {
  const { nativeTextFlow, nativeTextRet } = node.styles;
  const contrastOf = (colour?: ColorValue, on = behind) => Math.abs(lightnessOf(colour, on) - on);
  const contrast = contrastOf(nativeTextFlow.color);
  if (contrast >= 0.4 * contrastOf(nativeTextFlow.color, 1) || contrast >= contrastOf(around)) return;
  restyleText(node, { color: around });
  Object.assign(node.styles, { nativeTextRet: { ...nativeTextRet, textDecorationColor: around } });
}

function fitColour(node: TNode, place: Place, linkColor?: ColorValue) {
  const { nativeBlockRet, nativeTextFlow } = node.styles;
  const outside = place.outside ?? (node.tagName === 'a' ? place : undefined);
  const ordinary = outside ? linkColor : place.ordinary;
  const behind = lightnessOf(nativeBlockRet.backgroundColor, place.behind);
  // Phones would draw "inherit" and "windowtext" black.
  const own = processColor(nativeTextFlow.color) === undefined ? place.color : nativeTextFlow.color;
  const here = { ordinary, color: own, behind, outside };
  const color = fitLetters(here);
  restyleText(node, { color });
  if (outside && color === linkColor) fitLink(node, fitLetters({ ...outside, behind }), behind);
  for (const child of node.children) fitColour(child, here, linkColor);
}

/**
 * Gives light letters on a light background the ordinary colour. Newsletters have chosen them for a dark one, which is
 * often not drawn.
 */
export function fitColours(tree: TNode, linkColor?: ColorValue) {
  const { color } = tree.styles.nativeTextFlow;
  fitColour(tree, { ordinary: color, color, behind: 1 }, linkColor);
}
