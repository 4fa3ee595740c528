const units = ['Kb', 'Mb', 'Gb', 'Tb'];

/** A size for people: "1.5 Kb". */
export function sizeDoc(bytes?: number): string {
  if (!bytes) return '';
  if (bytes < 1000) return `${bytes} Bytes`;
  const power = Math.min(Math.floor(Math.log10(bytes) / 3), units.length);
  return `${(bytes / 1000 ** power).toFixed(1)} ${units[power - 1]}`;
}

/** The text after "Formatos aceitos:", such as " JPG, PNG e PDF." */
export const listFormat = (formats: readonly string[]) => ` ${formats.join(', ').replace(/, ([^,]*)$/, ' e $1')}.`;

/** Always in KB and without separators, because `connectionText` reads the number back. */
export const speedTranferDoc = (bytesPerSecond: number) => `${Math.trunc(bytesPerSecond / 1000)} KB/s`;
