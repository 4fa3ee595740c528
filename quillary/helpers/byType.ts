import type { FieldType } from '../types';

/**
 * A table with an entry for every type of field, so that a new type doesn't compile until each table knows it. A server
 * may send yet other types: these find nothing.
 */
export const byType = <Entry>(entries: Record<FieldType, Entry>): ReadonlyMap<string, Entry> =>
  new Map(Object.entries(entries));
