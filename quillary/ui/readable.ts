/** The least contrast at which people with weak eyesight can read a text. */
const MIN_CONTRAST = 4.5;

const WHITE = '#FFFFFF';
const BLACK = '#000000';

const channelsOf = (color: string) => [1, 3, 5].map((start) => Number.parseInt(color.slice(start, start + 2), 16));

/** One colour laid over another. */
function blend(color: string, ground: string, percent: number): string {
  const under = channelsOf(ground);
  const mixed = channelsOf(color).map((channel, index) =>
    Math.round(under[index] + ((channel - under[index]) * percent) / 100),
  );
  return `#${mixed.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`;
}

function luminance(color: string): number {
  const [red, green, blue] = channelsOf(color)
    .map((channel) => channel / 255)
    .map((level) => (level <= 0.04045 ? level / 12.92 : ((level + 0.055) / 1.055) ** 2.4));
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

const isReadable = (text: string, ground: string) =>
  (luminance(ground) + 0.05) / (luminance(text) + 0.05) >= MIN_CONTRAST;

/**
 * A readable text colour on a light background, by default the colour's own pale tint. Mixes `percent` of the colour
 * into the background, or more if that would be too pale. If even the full colour is too pale, it is darkened.
 */
export function readable(color: string, percent = 100, ground = blend(color, WHITE, 8)): string {
  if (!/^#[\da-f]{6}$/i.test(color)) return color;
  for (let strength = percent; strength < 200; strength += 5) {
    const shade = strength < 100 ? blend(color, ground, strength) : blend(BLACK, color, strength - 100);
    if (isReadable(shade, ground)) return shade;
  }
  return BLACK;
}
