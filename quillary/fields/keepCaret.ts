/** Does nothing on phones, which keep the caret in place when a field adds punctuation. Browsers don't. */
export function keepCaret(_entry: unknown): void {}
