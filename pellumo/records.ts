export type Values = Record<string, unknown>;

export const isRecord = (value: unknown): value is Values =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Records are laid together field by field, lists element by element; of anything else the later value stays. */
function merge(under: unknown, over: unknown): unknown {
  if (isRecord(under) && isRecord(over)) return mergeRecords(under, over);
  if (!Array.isArray(under) || !Array.isArray(over)) return over;
  const rest = under.slice(over.length);
  return [...over.map((value, index) => (index < under.length ? merge(under[index], value) : value)), ...rest];
}

export function mergeRecords(under: Values, over: Values): Values {
  const merged = Object.entries(over).map(([name, value]) => [
    name,
    Object.hasOwn(under, name) ? merge(under[name], value) : value,
  ]);
  return { ...under, ...Object.fromEntries(merged) };
}
