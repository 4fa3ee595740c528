/** Where a change of the text has left the caret. Browsers don't tell it of an e-mail address. */
export const caretOf = ({ target }: { target: unknown }): number | undefined =>
  target instanceof HTMLInputElement ? (target.selectionEnd ?? undefined) : undefined;

export function putCaret(entry: unknown, place: number) {
  if (entry instanceof HTMLInputElement) entry.setSelectionRange(place, place);
}
