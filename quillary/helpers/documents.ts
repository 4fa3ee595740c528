/** @public A name that fits into a line. */
export function formatNameDoc({ name, key = '' }: { name?: string; key?: string }): string {
  const text = name || key;
  return text.length > 30 ? `${text.slice(0, 30)}...` : text;
}

/** @public */
export const isImage = ({ url = '' }: { url?: string }) => /\.(jpe?g|png)$/i.test(url);
