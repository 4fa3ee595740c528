/**
 * Gives the current value if the next one has the same content, so that nothing is drawn or stored again. Only for
 * plain data, as servers send it.
 */
export const keepEqual = <T>(current: T, next: T): T =>
  JSON.stringify(current) === JSON.stringify(next) ? current : next;
