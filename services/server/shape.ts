/** What a field holds. `id` is a text or a number, since identifiers travel as both. */
export type Kind = 'text' | 'textOrNull' | 'number' | 'flag' | 'id' | 'list' | 'record' | 'any';

/** The fields that a call may carry. A name that ends in `?` may be left out; any other field is refused. */
export type Shape = { readonly [field: string]: Kind | Shape };

interface Values {
  text: string;
  textOrNull: string | null;
  number: number;
  flag: boolean;
  id: string | number;
  list: unknown[];
  record: Record<string, unknown>;
  any: unknown;
}

export type ValueOf<K> = K extends keyof Values ? Values[K] : K extends Shape ? Read<K> : never;

/** The values that a checked shape gives its handler. */
export type Read<S extends Shape> = {
  -readonly [F in keyof S as F extends `${string}?` ? never : F]: ValueOf<S[F]>;
} & {
  -readonly [F in keyof S as F extends `${infer Name}?` ? Name : never]?: ValueOf<S[F]>;
};

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const checks: Record<Kind, { says: string; fits: (value: unknown) => boolean }> = {
  text: { says: 'um texto', fits: (value) => typeof value === 'string' },
  textOrNull: { says: 'um texto ou nulo', fits: (value) => typeof value === 'string' || value === null },
  number: { says: 'um número', fits: (value) => typeof value === 'number' },
  flag: { says: 'verdadeiro ou falso', fits: (value) => typeof value === 'boolean' },
  id: { says: 'um identificador', fits: (value) => ['string', 'number'].includes(typeof value) && value !== '' },
  list: { says: 'uma lista', fits: Array.isArray },
  record: { says: 'um objeto', fits: isRecord },
  any: { says: 'um valor', fits: () => true },
};

/** Says in one sentence what is wrong with a value, or nothing. The sentence names fields, never their contents. */
export function findFault(value: unknown, expected: Kind | Shape, where: string, path = ''): string | undefined {
  const subject = path ? `${where}: o campo "${path}"` : where;
  const says = typeof expected === 'string' ? checks[expected].says : checks.record.says;
  const fits = typeof expected === 'string' ? checks[expected].fits(value) : isRecord(value);
  if (!fits) return `${subject} deve ser ${says}.`;
  if (typeof expected === 'string' || !isRecord(value)) return undefined;

  const within = (name: string) => (path ? `${path}.${name}` : name);
  const names = Object.keys(expected).map((name) => name.replace('?', ''));
  const unknown = Object.keys(value).find((name) => !names.includes(name));
  if (unknown !== undefined) return `${where} tem o campo desconhecido "${within(unknown)}".`;
  for (const [key, kind] of Object.entries(expected)) {
    const name = key.replace('?', '');
    if (value[name] === undefined && key.endsWith('?')) continue;
    if (value[name] === undefined) return `${where} não tem o campo "${within(name)}".`;
    const fault = findFault(value[name], kind, where, within(name));
    if (fault) return fault;
  }
  return undefined;
}
