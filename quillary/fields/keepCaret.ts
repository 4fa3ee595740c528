/** Only browsers need this: a phone keeps the caret in its place when a field writes punctuation. */
export function keepCaret(_entry: unknown): void {}
