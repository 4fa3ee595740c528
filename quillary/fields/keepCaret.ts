/** A phone leaves the caret in its place by itself when a field writes its own punctuation. */
export function keepCaret(_entry: unknown): void {}
