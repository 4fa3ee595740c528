import { blend, contrast } from '../../src/platform/text/contrast';

/** The least contrast at which people with weak eyesight can read a text. */
const MIN_CONTRAST = 4.5;

const WHITE = '#FFFFFF';
const BLACK = '#000000';

/**
 * A readable text colour on a light background, by default the colour's own pale tint. Mixes `percent` of the colour
 * into the background, or more if that would be too pale. If even the full colour is too pale, it is darkened.
 */
export function readable(color: string, percent = 100, ground = blend(color, WHITE, 8)): string {
  if (!/^#[\da-f]{6}$/i.test(color)) return color;
  for (let strength = percent; strength < 200; strength += 5) {
    const shade = strength < 100 ? blend(color, ground, strength) : blend(BLACK, color, strength - 100);
    if (contrast(shade, ground) >= MIN_CONTRAST) return shade;
  }
  return BLACK;
}
