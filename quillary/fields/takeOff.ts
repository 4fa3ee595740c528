/**
 * The text after a change that has left the caret at `caret`. If the member has deleted punctuation that the field had
 * added, the typed character before it goes too, or else the field would just add the punctuation again. `write` adds it.
 */
export function takeOff(entered: string, shown: string, caret: number, write: (typed: string) => string): string {
  const behind = entered.slice(caret);
  // A text that a password manager fills in may lack the same punctuation, but its caret stands elsewhere.
  const isDeleted =
    entered.length < shown.length && shown.startsWith(entered.slice(0, caret)) && shown.endsWith(behind);
  if (!isDeleted || write(entered) !== shown) return entered;
  for (let start = caret - 1; start >= 0; start--) {
    const rest = entered.slice(0, start) + behind;
    if (write(rest) !== shown) return rest;
  }
  return entered;
}
