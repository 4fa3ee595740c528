type Values = Record<string, unknown>;

const isRecord = (value: unknown): value is Values =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Merges records field by field and lists element by element. For all other values, the later one wins. */
function merge(under: unknown, over: unknown): unknown {
  if (isRecord(under) && isRecord(over)) return mergeRecords(under, over);
  if (!Array.isArray(under) || !Array.isArray(over)) return over;
  const rest = under.slice(over.length);
  return [...over.map((value, index) => (index < under.length ? merge(under[index], value) : value)), ...rest];
}

function mergeRecords(under: Values, over: Values): Values {
  const merged = Object.entries(over).map(([name, value]) => [
    name,
    Object.hasOwn(under, name) ? merge(under[name], value) : value,
  ]);
  return { ...under, ...Object.fromEntries(merged) };
}

/** The kinds of value that fields take; a date is a text. */
export const EnumType = { object: 'Object', number: 'Number', array: 'Array', string: 'String', data: 'Data' } as const;

/** A field that takes data of the member: its value from `keyCustom`, its list of options from `injectedJson`. */
export interface CampoFormulario {
  keyCustom?: string;
  injectedJson?: string;
  type: (typeof EnumType)[keyof typeof EnumType];
}

type Origem = 'keyCustom' | 'injectedJson';

const isGiven = (value: unknown) => value !== '' && value !== null && value !== undefined;

const option = (label: unknown, value: unknown) => (isGiven(value) ? [{ label: [label], value }] : '');

function toOptions(value: unknown) {
  if (Array.isArray(value)) return value;
  if (isRecord(value)) return option(value.descricao, value.codigo);
  return typeof value === 'number' || typeof value === 'string' ? option(String(value), String(value)) : '';
}

const toText = (value: unknown) => (typeof value === 'string' ? value : '');

/** Converts a value for each type of field; an empty text if it doesn't fit. */
const converters: Record<CampoFormulario['type'], (value: unknown) => unknown> = {
  Array: toOptions,
  Number: (value) => (typeof value === 'number' ? value : ''),
  Object: (value) => (typeof value === 'object' ? (value ?? '') : ''),
  String: toText,
  Data: toText,
};

const nest = ([name, ...rest]: string[], value: unknown): Values => ({
  [name]: rest.length > 0 ? nest(rest, value) : value,
});

/**
 * Picks the values that a form's fields ask for from the member's data. Their paths begin with "json", the form's name
 * for this data.
 */
export class AppDataDriver {
  /** The value at a dotted path. The fallback is used only if a value before the last name is missing. */
  findValueIntoObject(record: unknown, path: string, fallback: unknown = ''): unknown {
    let value = record;
    for (const name of path.split('.')) {
      if (value === null || value === undefined) return fallback;
      value = Object.getOwnPropertyDescriptor(value, name)?.value;
    }
    return value;
  }

  getKeyCustom(campo: CampoFormulario, json: Values, origem: Origem = 'keyCustom'): unknown {
    const value = this.findValueIntoObject({ json }, campo[origem] ?? '');
    return converters[campo.type]?.(value) ?? '';
  }

  /** Builds a record with the value at this path, without the leading "json". */
  convertKeyCustomToObject(path: string | undefined, value: unknown): Values | '' {
    const [, ...names] = path?.split('.') ?? [];
    return names.length > 0 ? nest(names, value) : '';
  }

  findKeyCustom(campo: CampoFormulario, json: Values) {
    return campo.keyCustom && this.convertKeyCustomToObject(campo.keyCustom, this.getKeyCustom(campo, json));
  }

  findInjectedJson(campo: CampoFormulario, json: Values) {
    return this.convertKeyCustomToObject(campo.injectedJson, this.getKeyCustom(campo, json, 'injectedJson'));
  }

  /** If two fields have the same path, the later one wins. `integracao` is always included whole. */
  mapKeyCustomValues(campos: readonly CampoFormulario[] | null | undefined, json: Values): Values {
    const found = (Array.isArray(campos) ? campos : []).flatMap((campo: CampoFormulario) => [
      this.findKeyCustom(campo, json),
      this.findInjectedJson(campo, json),
    ]);
    const output = found.filter(isRecord).reduce(mergeRecords, {});
    return { ...output, integracao: { ...asRecord(json.integracao), ...asRecord(output.integracao) } };
  }
}

const asRecord = (value: unknown) => (isRecord(value) ? value : {});
