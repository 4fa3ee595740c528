import { arc, pie } from 'd3-shape';
import type { Fatia } from '../model/shares';

const ring = arc<{ startAngle: number; endAngle: number; padAngle: number }>().innerRadius(55).outerRadius(90);

const layout = pie<Fatia>()
  .value(({ y }) => y)
  .sort(null)
  .padAngle((0.5 * Math.PI) / 180);

const LABEL_RADIUS = 60;
/** Further out, a wide label would leave the ring. */
const RING_MIDDLE = 73;
const label = { letterWidth: 9, height: 14 };

/** In steps of 20 from 100 %; more than five share that range evenly. */
const opacity = (index: number, count: number) => Math.round(100 - (index * 80) / Math.max(count - 1, 4));

/** The middle of a text that begins at the labels' radius and runs outwards. */
function placeLabel(text: string, angle: number) {
  const [right, up] = [Math.sin(angle), Math.cos(angle)];
  const radius = LABEL_RADIUS + (Math.abs(right) * text.length * label.letterWidth + Math.abs(up) * label.height) / 2;
  const within = Math.min(radius, RING_MIDDLE);
  return { x: right * within, y: -up * within };
}

/** How each slice is drawn around the ring's centre, clockwise from the top. */
export const drawSlices = (fatias: Fatia[]) =>
  layout(fatias).map((slice, index) => {
    const text = `${slice.data.y}%`;
    return {
      key: index,
      name: slice.data.name,
      path: ring(slice) ?? '',
      opacity: opacity(index, fatias.length),
      label: { text, ...placeLabel(text, (slice.startAngle + slice.endAngle) / 2) },
    };
  });
