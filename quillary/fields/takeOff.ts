import { countTyped, placeBefore } from './caret';

interface Remainder {
  typed: string;
  /** The caret's position in the new text, if the phone would put it elsewhere. */
  caret?: number;
}

/**
 * The text after the member deletes a character. If this was punctuation that the field had added, the typed character
 * before it is deleted instead, or else the field would just add the punctuation again. `write` adds the punctuation.
 */
export function takeOff(typed: string, shown: string, write: (typed: string) => string): Remainder {
  if (typed.length >= shown.length || write(typed) !== shown) return { typed };
  let place = 0;
  while (place < typed.length && typed[place] === shown[place]) place++;
  const after = typed.slice(place);
  for (let start = place - 1; start >= 0; start--) {
    const rest = typed.slice(0, start) + after;
    const next = write(rest);
    if (next !== shown) return { typed: rest, caret: placeBefore(next, countTyped(after)) };
  }
  return { typed };
}
