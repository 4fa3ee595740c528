import type { Field } from '../types';

type Entries = readonly Field[];
const none: Entries = [];

/** Whether the same fields and groups stand there in the same order. What a field holds is its own matter. */
export const isSameOutline = (a: Entries = none, b: Entries = none) =>
  a.length === b.length && a.every(({ key, type }, index) => b[index].key === key && b[index].type === type);
