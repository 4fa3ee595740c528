/** The others are punctuation that the field may write by itself. */
const isTyped = (character: string) => /[a-z\d]/i.test(character);

export const countTyped = (text: string) => [...text].filter(isTyped).length;

/** The place in a text that so many typed characters follow. */
export function placeBefore(text: string, count: number): number {
  let place = text.length;
  for (let left = count; left > 0 && place > 0; place--) if (isTyped(text[place - 1])) left--;
  return place;
}

/**
 * A browser moves the caret to the end when a field writes its own punctuation. This leaves it before the same typed
 * characters as before. Phones see to it by themselves.
 */
export function keepCaret(entry: unknown) {
  if (!globalThis.HTMLInputElement || !(entry instanceof HTMLInputElement) || entry.selectionStart === null) return;
  const typed = entry.value;
  const after = countTyped(typed.slice(entry.selectionStart));
  if (after === 0) return;
  queueMicrotask(() => {
    if (entry.value === typed) return;
    const place = placeBefore(entry.value, after);
    entry.setSelectionRange(place, place);
  });
}
