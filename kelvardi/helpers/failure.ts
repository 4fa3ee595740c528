/** A failure's reason alone: the HTTP library's own errors carry the whole request, tokens included. */
export const messageOf = (failure: unknown) => (failure instanceof Error ? failure.message : String(failure));
