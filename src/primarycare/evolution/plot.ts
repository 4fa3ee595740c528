import type { Ponto } from './series';

export interface Bounds {
  min: number;
  max: number;
}

export const CHART_HEIGHT = 250;
const margin = { top: 16, right: 8, bottom: 34 };
/** Keeps the outer points and their days off the axis and the edge. */
const INSET = 18;
const DAY_WIDTH = 40;
const DIGIT_WIDTH = 7;

function boundsOf(values: number[]): Bounds {
  const [min, max] = [Math.min(...values), Math.max(...values)];
  return min === max ? { min: min - 1, max: max + 1 } : { min, max };
}

/** Round values within the bounds, about five. */
function ticksOf({ min, max }: Bounds) {
  const rough = (max - min) / 6;
  const power = 10 ** Math.floor(Math.log10(rough));
  const step = power * ([1, 2, 5].find((factor) => factor * power >= rough) ?? 10);
  const first = Math.ceil(min / step - 1e-9);
  const length = Math.floor(max / step + 1e-9) - first + 1;
  return Array.from({ length }, (_, index) => Number(((first + index) * step).toPrecision(12)));
}

/** The positions in a chart of this width. The points are evenly spaced, since two answers can be of the same day. */
export function plot(pontos: Ponto[], width: number, fixed?: Bounds) {
  const values = pontos.map(({ y }) => Number(y));
  const bounds = fixed ?? boundsOf(values);
  const bottom = CHART_HEIGHT - margin.bottom;
  const toY = (value: number) => bottom - ((value - bounds.min) / (bounds.max - bounds.min)) * (bottom - margin.top);
  const ticks = ticksOf(bounds).map((value) => ({ y: toY(value), label: String(value).replace('.', ',') }));

  const left = 12 + DIGIT_WIDTH * Math.max(2, ...ticks.map(({ label }) => label.length));
  const right = width - margin.right;
  const last = pontos.length - 1;
  const step = (right - left - 2 * INSET) / (last || 2);
  const every = Math.ceil(DAY_WIDTH / step);
  const points = pontos.map(({ x: day }, index) => ({
    index,
    x: left + INSET + step * (last ? index : 1),
    y: toY(values[index]),
    // If there isn't room for every day, some labels are left out, but never the newest.
    label: (last - index) % every === 0 ? day : undefined,
  }));
  return { left, right, top: margin.top, bottom, ticks, points };
}
