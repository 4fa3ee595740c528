/** The view's width or height. The offset is counted from the middle, before the zoom is applied. */
interface Axis {
  view: number;
  content: number;
  offset: number;
}

const PAST_EDGE = 100;

export const clamp = (value: number, least: number, most: number) => Math.min(most, Math.max(least, value));

/** How far the content can move before a gap shows at the view's edge. */
const slack = ({ view, content }: Axis, zoom: number) => Math.max(0, content - view / zoom) / 2;

/** The offset at which the content under `point` stays in place, as far as the content's edges allow. */
export function offsetAround(axis: Axis, point: number, from: number, to: number): number {
  const fromMiddle = point - axis.view / 2;
  return clamp(axis.offset + fromMiddle / to - fromMiddle / from, -slack(axis, to), slack(axis, to));
}

export function stepPastEdge(axis: Axis, zoom: number): 1 | -1 | undefined {
  if ((Math.abs(axis.offset) - slack(axis, zoom)) * zoom < PAST_EDGE) return undefined;
  return axis.offset < 0 ? 1 : -1;
}
