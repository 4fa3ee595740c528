import { countTyped, placeBefore } from './caret';

/**
 * A browser moves the caret to the end when a field adds punctuation. This puts it back in front of the typed
 * characters that followed it.
 */
export function keepCaret(entry: unknown) {
  if (!(entry instanceof HTMLInputElement) || entry.selectionStart === null) return;
  const typed = entry.value;
  const after = countTyped(typed.slice(entry.selectionStart));
  if (after === 0) return;
  queueMicrotask(() => {
    if (entry.value === typed) return;
    const place = placeBefore(entry.value, after);
    entry.setSelectionRange(place, place);
  });
}
