/**
 * The current value when the next one says the same, so that whoever compares by identity sees no change: nothing is
 * drawn or stored anew. For plain data as servers send it.
 */
export const keepEqual = <T>(current: T, next: T): T =>
  JSON.stringify(current) === JSON.stringify(next) ? current : next;
