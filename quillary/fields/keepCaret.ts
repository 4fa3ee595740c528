/**
 * A browser moves the caret to the end when a field writes its own punctuation. This leaves it where the member
 * types, counted from the end, as phones do by themselves.
 */
export function keepCaret(entry: unknown) {
  if (!globalThis.HTMLInputElement || !(entry instanceof HTMLInputElement) || entry.selectionStart === null) return;
  const fromEnd = entry.value.length - entry.selectionStart;
  if (fromEnd === 0) return;
  queueMicrotask(() => {
    const position = Math.max(0, entry.value.length - fromEnd);
    entry.setSelectionRange(position, position);
  });
}
