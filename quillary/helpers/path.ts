/** A property of the value itself, never one that every object inherits. */
function step(value: unknown, name: string): unknown {
  if (value === null || value === undefined) return undefined;
  return Object.getOwnPropertyDescriptor(value, name)?.value;
}

/** The value at a dotted path of a record. The fallback is used only if a value before the last name is missing. */
export function checkValue(record: unknown, path: string, fallback: unknown = ''): unknown {
  let value = record;
  for (const name of path.split('.')) {
    if (value === null || value === undefined) return fallback;
    value = step(value, name);
  }
  return value;
}

/** The value at a path such as "json.pessoa.telefones[0].numero", which names the record that it begins with. */
export function findInRoots(path: unknown, roots: Record<string, unknown>): unknown {
  const names = String(path).match(/[^.[\]]+/g) ?? [];
  return names.reduce<unknown>(
    (value, name) => (Object.hasOwn(roots, name) ? roots[name] : step(value, name)),
    undefined,
  );
}
