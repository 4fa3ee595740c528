import { oncePer } from '../helpers/oncePer';
import type { Field } from '../types';

/** The form's fields in order, each group replaced by its fields. */
export const flatFields = (entries: Field[]): Field[] =>
  entries.flatMap((entry) => (entry.type === 'group' ? (entry.components ?? []) : [entry]));

/** @public The results of `fn` for every field, without the empty ones. */
export const mapComponents = <Result>(entries: Field[], fn: (field: Field) => Result): NonNullable<Result>[] =>
  flatFields(entries)
    .map(fn)
    .filter((result): result is NonNullable<Result> => Boolean(result));

const indexByKey = oncePer((entries: Field[]) => {
  const index = new Map<unknown, Field>();
  for (const entry of entries.flatMap((entry) => [...(entry.components ?? []), entry])) {
    if (!index.has(entry.key)) index.set(entry.key, entry);
  }
  return index;
});

/** The first field or group with this key; a group's fields come before the group. */
export const findComponentByKey = (key: unknown, entries: Field[]): Field | undefined => indexByKey(entries).get(key);
