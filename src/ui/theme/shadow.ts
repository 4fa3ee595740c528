import { applyAlpha } from './colors';

/** Offset height, opacity and radius of each level, from 1 on. */
const levels: readonly (readonly [height: number, opacity: number, radius: number])[] = [
  [1, 0.18, 1],
  [1, 0.2, 1.41],
  [1, 0.22, 2.22],
  [2, 0.23, 2.62],
  [2, 0.25, 3.84],
  [3, 0.27, 4.65],
  [3, 0.29, 4.65],
  [4, 0.3, 4.65],
  [4, 0.32, 5.46],
  [5, 0.34, 6.27],
  [5, 0.36, 6.68],
  [6, 0.37, 7.49],
  [6, 0.39, 8.3],
  [7, 0.41, 9.11],
  [7, 0.43, 9.51],
];

/** The shadow of a level from 1 to 15, to be spread into a style. */
export function setBoxShadowProps(level: number, shadowColor = applyAlpha('#000000', 60)) {
  const shadow = levels[level - 1];
  if (!shadow) return {};
  const [height, shadowOpacity, shadowRadius] = shadow;
  return { shadowOffset: { width: 0, height }, shadowOpacity, shadowRadius, elevation: level, shadowColor };
}
