import { countTyped, placeBefore } from './caret';

interface Remainder {
  typed: string;
  /** Where the caret belongs in what the field then shows, when no phone would know it. */
  caret?: number;
}

/**
 * What is left when the member takes something off a text whose punctuation the field writes: taking off a character
 * of the field's own takes off the typed one before it. `write` gives what the field shows for a text.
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
