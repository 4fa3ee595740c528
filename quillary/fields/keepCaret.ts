const isTyped = (character: string) => /[\p{L}\d]/u.test(character);

/**
 * A browser moves the caret to the end when a field writes its own punctuation. This leaves it before the same typed
 * characters as before.
 */
export function keepCaret(entry: unknown) {
  if (!globalThis.HTMLInputElement || !(entry instanceof HTMLInputElement) || entry.selectionStart === null) return;
  const typed = entry.value;
  const after = [...typed.slice(entry.selectionStart)].filter(isTyped).length;
  if (entry.selectionStart === typed.length) return;
  queueMicrotask(() => {
    if (entry.value === typed) return;
    let position = entry.value.length;
    for (let left = after; left > 0 && position > 0; position--) if (isTyped(entry.value[position - 1])) left--;
    entry.setSelectionRange(position, position);
  });
}
