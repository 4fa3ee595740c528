/**
 * Compares the content, as for `useSelector`: then a renewed login with the same data changes nothing on the screen. Only
 * for plain data, as servers send it.
 */
export const isEqual = (one: unknown, other: unknown) => one === other || JSON.stringify(one) === JSON.stringify(other);

/**
 * Gives the current value if the next one has the same content, so that nothing is drawn or stored again. Only for
 * plain data, as servers send it.
 */
export const keepEqual = <T>(current: T, next: T): T => (isEqual(current, next) ? current : next);
