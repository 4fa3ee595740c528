import { arc, pie } from 'd3-shape';
import type { Fatia } from '../model/shares';

const ring = arc<{ startAngle: number; endAngle: number; padAngle: number }>().innerRadius(55).outerRadius(90);

const layout = pie<Fatia>()
  .value(({ y }) => y)
  .sort(null)
  .padAngle((0.5 * Math.PI) / 180);

export const DRAWING_RADIUS = 100;
const LABEL_RADIUS = 60;
/** Any further out, a wide label would stick out of the ring. */
const RING_MIDDLE = 73;
const label = { letterWidth: 10.5, height: 13 };

/** From 100 % down in steps of 20, or in smaller steps for more than five slices, so that none is fainter than 20 %. */
const opacity = (index: number, count: number) => Math.round(100 - (index * 80) / Math.max(count - 1, 4));

type Label = { text: string; x: number; y: number };

const widthOf = (text: string) => text.length * label.letterWidth;

const touch = (a: Label, b: Label) =>
  Math.abs(a.x - b.x) < (widthOf(a.text) + widthOf(b.text)) / 2 && Math.abs(a.y - b.y) < label.height;

/** Finds the middle of a label. It starts at `LABEL_RADIUS` and moves outwards while it touches another label. */
function placeLabel(text: string, angle: number, others: Label[]): Label {
  const [right, up] = [Math.sin(angle), Math.cos(angle)];
  const at = (radius: number) => ({ text, x: right * radius, y: -up * radius });
  const reach = (Math.abs(right) * widthOf(text) + Math.abs(up) * label.height) / 2;
  let radius = Math.min(LABEL_RADIUS + reach, RING_MIDDLE);
  while (radius + reach < DRAWING_RADIUS && others.some((other) => touch(at(radius), other))) radius++;
  return at(radius);
}

/** How each slice is drawn around the ring's centre, clockwise from the top. */
export function drawSlices(fatias: Fatia[]) {
  const labels: Label[] = [];
  return layout(fatias).map((slice, index) => {
    labels.push(placeLabel(`${slice.data.y}%`, (slice.startAngle + slice.endAngle) / 2, labels));
    return {
      key: index,
      name: slice.data.name,
      path: ring(slice) ?? '',
      opacity: opacity(index, fatias.length),
      label: labels[index],
    };
  });
}
