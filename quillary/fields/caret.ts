/** Other characters are punctuation, which the field may write by itself. */
const isTyped = (character: string) => /[a-z\d]/i.test(character);

export const countTyped = (text: string) => [...text].filter(isTyped).length;

/** The place in a text with `count` typed characters behind it. */
export function placeBefore(text: string, count: number): number {
  let place = text.length;
  for (let left = count; left > 0 && place > 0; place--) if (isTyped(text[place - 1])) left--;
  return place;
}
