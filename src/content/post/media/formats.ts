const units = [
  ['Kb', 1024],
  ['Mb', 1024 ** 2],
  ['Gb', 1024 ** 3],
] as const;

/** The bytes of a size such as "350 Kb". Decimals are cut off, and anything but a text is returned as it came. */
export function transformStringFileSizeToNumber<Other>(size: string | Other): Other | number | undefined {
  if (typeof size !== 'string') return size;
  const unit = units.find(([name]) => size.includes(name));
  return unit && Number.parseInt(size.replace(unit[0], ''), 10) * unit[1];
}

const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

export const formatSeconds = (seconds: number) => `${twoDigits(seconds / 60)}:${twoDigits(seconds % 60)}`;
