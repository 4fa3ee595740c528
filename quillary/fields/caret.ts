/** Letters and digits count as typed; any other character may be punctuation that the field has added. */
const isTyped = (character: string) => /[a-z\d]/i.test(character);

/** The caret's position in a text that the field has punctuated anew: before the same typed characters as it was. */
export function placeBefore(text: string, behind: string): number {
  if (text.endsWith(behind)) return text.length - behind.length;
  let place = text.length;
  for (let left = [...behind].filter(isTyped).length; left > 0 && place > 0; place--)
    if (isTyped(text[place - 1])) left--;
  return place;
}
