const channelsOf = (color: string) => [1, 3, 5].map((start) => Number.parseInt(color.slice(start, start + 2), 16));

/** One colour laid over another. Both have six digits. */
export function blend(color: string, ground: string, percent: number): string {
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

/** The contrast of a colour on a lighter one, from 1 to 21. */
export const contrast = (color: string, ground: string) => (luminance(ground) + 0.05) / (luminance(color) + 0.05);
