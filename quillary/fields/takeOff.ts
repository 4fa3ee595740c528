import { countTyped, placeBefore } from './caret';

interface Remainder {
  typed: string;
  /** Where the caret belongs in the new text, if the phone would put it elsewhere. */
  caret?: number;
}

/**
 * What is left after the member deletes something from a text whose punctuation the field writes: deleting one of the
 * field's own characters deletes the typed one before it. `write` gives what the field shows for a text.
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
