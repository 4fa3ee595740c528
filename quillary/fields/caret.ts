/** Letters and digits count as typed; any other character may be punctuation that the field has added. */
const isTyped = (character: string) => /[a-z\d]/i.test(character);

export const countTyped = (text: string) => [...text].filter(isTyped).length;

/** The position in a text that has `count` typed characters after it. */
export function placeBefore(text: string, count: number): number {
  let place = text.length;
  for (let left = count; left > 0 && place > 0; place--) if (isTyped(text[place - 1])) left--;
  return place;
}
