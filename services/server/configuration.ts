import type { Operator } from '../data/operator.ts';
import { isRecord } from './shape.ts';

type Part = Partial<Omit<Operator, 'key' | 'ownBundle' | 'aplicacao'>> & { aplicacao?: Partial<Operator['aplicacao']> };

/** What a feature adds to the configuration of each operator. */
export type Configuration = { zelumar?: Part; brisalva?: Part };

/** The operator with the features' parts laid over it. */
export const configure = (operator: Operator, configurations: Record<string, Part | undefined>[]) =>
  configurations.reduce<unknown>((whole, parts) => merge(whole, parts[operator.key]), operator) as Operator;

function merge(base: unknown, part: unknown): unknown {
  if (Array.isArray(base) && Array.isArray(part)) return part.reduce(add, base);
  if (!isRecord(base) || !isRecord(part)) return part === undefined ? base : part;
  const merged = Object.entries(part).map(([name, value]) => [name, merge(base[name], value)]);
  return { ...base, ...Object.fromEntries(merged) };
}

/**
 * Merges an item into the one with the same id, which is how an entry gets into a group of the dashboard. Without such
 * an item it is added at the end.
 */
function add(list: unknown[], item: unknown): unknown[] {
  const id = isRecord(item) ? item.id : undefined;
  const place = id === undefined ? -1 : list.findIndex((other) => isRecord(other) && other.id === id);
  return place < 0 ? [...list, item] : list.with(place, merge(list[place], item));
}
