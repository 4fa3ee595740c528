import { windowWidth } from '../../../ui/theme';

/** Sixteen to nine, across the window. */
export const frame = { width: windowWidth, height: windowWidth / (16 / 9) };
