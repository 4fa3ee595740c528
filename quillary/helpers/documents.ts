const units = ['Kb', 'Mb', 'Gb', 'Tb'];

/** A size for people: "1.5 Kb". */
export function sizeDoc(bytes: number): string {
  if (!bytes) return '';
  if (bytes < 1000) return `${bytes} Bytes`;
  const power = Math.min(Math.floor(Math.log10(bytes) / 3), units.length);
  return `${(bytes / 1000 ** power).toFixed(1)} ${units[power - 1]}`;
}

export function formatNameDoc({ name, key = '' }: { name?: string; key?: string }): string {
  const text = name || key;
  return text.length > 30 ? `${text.slice(0, 30)}...` : text;
}

export const isImage = ({ url = '' }: { url?: string }) => /\.(jpe?g|png)$/i.test(url);
