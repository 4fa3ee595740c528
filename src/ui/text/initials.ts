const initial = (word = '') => word.charAt(0).toUpperCase();

/** First letter of the first and of the last word; a name of one word gives its letter once, or twice when asked. */
export function formatAbreviatura(name: string | null | undefined, repeatSingle = false): string {
  const words = `${name ?? ''}`.trim().split(/\s+/);
  return initial(words[0]) + (words.length > 1 || repeatSingle ? initial(words.at(-1)) : '');
}
