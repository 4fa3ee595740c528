/*
 * Narrows, sorts and cuts the records of a resource as the request's headers ask. `queryResource`
 * reads the search and both filters through `readHeader`, which turns header text into JSON or
 * throws a `Refusal`. All headers are checked before any record is looked at, so a bad filter is
 * refused even when no record would match.
 */
import { plain } from '../../helpers/text.ts';
import { Refusal } from '../../server/route.ts';
import { findFault, isRecord } from '../../server/shape.ts';
import type { Resource, ResourceRecord } from './data/resources.ts';

type Headers = Record<string, string | undefined>;

/**
 * Each test takes the sign of a localeCompare result: 'AM' against 'SC' is negative, so '<' holds
 * and '>=' does not.
 */
const compare: Record<string, (order: number) => boolean> = {
  '==': (order) => order === 0,
  '!=': (order) => order !== 0,
  '>': (order) => order > 0,
  '<': (order) => order < 0,
  '>=': (order) => order >= 0,
  '<=': (order) => order <= 0,
};

/** A header that carries JSON. Header lines are ASCII, so other characters must come as \uXXXX. */
function readHeader(headers: Headers, name: string): unknown {
  const text = headers[name];
  if (text === undefined) return undefined;
  // Tested before parsing, so a raw accent gets the hint about escapes. The range is printable
  // ASCII, from space to tilde.
  if (/[^\x20-\x7e]/.test(text))
    throw new Refusal(400, `O cabeçalho "${name}" só leva ASCII; o resto vai como \\uXXXX.`);
  try {
    return JSON.parse(text);
  } catch {
    throw new Refusal(400, `O cabeçalho "${name}" não é um JSON válido.`);
  }
}

function readConditions(headers: Headers, name: string, list: string): { value?: unknown; operator: string }[] {
  const given = readHeader(headers, name);
  if (given === undefined) return [];
  const fault = findFault(given, { [list]: 'list' }, `O cabeçalho "${name}"`);
  const conditions = isRecord(given) ? given[list] : undefined;
  // Array.isArray also narrows the type from unknown, which the loop and the return value need.
  if (fault || !Array.isArray(conditions)) throw new Refusal(400, fault ?? '');
  for (const condition of conditions) {
    const wrong = findFault(condition, { 'value?': 'any', operator: 'text' }, `Um filtro de "${name}"`);
    // Operators are checked here because `fits` calls `compare[operator]` without looking.
    if (wrong || !compare[condition.operator])
      throw new Refusal(400, wrong ?? `Um filtro de "${name}" tem outro operador.`);
  }
  return conditions;
}

/** A condition without a value narrows nothing. */
function fits(record: ResourceRecord, fields: string[], conditions: { value?: unknown; operator: string }[]): boolean {
  // Conditions and fields are paired by position, so an empty value can hold a place: an empty
  // first condition and a filled second one filter on the second field alone. Conditions beyond
  // the last field are ignored.
  return conditions.every(({ value, operator }, index) => {
    const field = fields[index];
    if (field === undefined || value === undefined || value === null || value === '') return true;
    // With `numeric`, '9' comes before '10'; compared as plain text it would come after.
    const order = String(record[field]).localeCompare(String(value), 'pt-BR', { numeric: true });
    return compare[operator](order);
  });
}

export function queryResource(resource: Resource, headers: Headers): ResourceRecord[] {
  const search = readHeader(headers, 'search');
  const fault = search === undefined ? undefined : findFault(search, { description: 'text' }, 'O cabeçalho "search"');
  if (fault) throw new Refusal(400, fault);
  // Without a search this is the empty text, which every description includes.
  const wanted = isRecord(search) ? plain(String(search.description)) : '';
  const groups = readConditions(headers, 'filter_group', 'grouper');
  const subgroups = readConditions(headers, 'filter_subgroup', 'subGrouper');
  // -1 stands for no limit, while a limit of 0 gives an empty list.
  const limit = Number(headers.limit ?? -1);
  const by = headers.orderfield === 'code' ? 'code' : 'description';
  // `filter` returns a new array, so the sort does not reorder the resource's own records.
  const found = resource.records
    .filter((record) => plain(record.description).includes(wanted))
    .filter((record) => fits(record, resource.groups, groups) && fits(record, resource.subgroups, subgroups))
    .sort((a, b) => a[by].localeCompare(b[by], 'pt-BR') * (headers.order === 'desc' ? -1 : 1));
  // Cut last, so that the limit counts matching records in sorted order.
  return limit < 0 ? found : found.slice(0, limit);
}
