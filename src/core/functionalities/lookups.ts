import { asList } from '../helpers/values';
import type { Funcionalidade, Talvez } from '../types';
import { EnumFuncionalidade } from './ids';
import { funcionalidadesNavegacao } from './table';
import type { TelaNavegacao } from './types';

/** The numeric value of an id; two ids are the same functionality when these are equal. */
function parseNumber(value: unknown): number | undefined {
  const number = typeof value === 'number' ? value : Number.parseFloat(String(value ?? ''));
  return Number.isNaN(number) ? undefined : number;
}

const leadingInteger = (id: unknown) => Number.parseInt(String(id), 10);

/** Ids 9000 to 9999 are an operator's own functionalities; one entry of the table opens them all. */
export function isFuncionalidadeEspecifica(id: unknown): boolean {
  const integer = leadingInteger(id);
  return integer >= 9000 && integer <= 9999;
}

/** Makes a test for entries with this id. If the id has no number, no entry passes. */
function hasId(id: unknown) {
  const number = parseNumber(id);
  return (entry: { id?: unknown }) => number !== undefined && parseNumber(entry.id) === number;
}

/** A copy of the table's entry for an id, empty when there is none. */
export function findNavigationData(table: readonly TelaNavegacao[], id: unknown): Partial<TelaNavegacao> {
  if (!isFuncionalidadeEspecifica(id)) return { ...table.find(hasId(id)) };
  const entry = table.find(
    (candidate) => leadingInteger(candidate.id) === Number(EnumFuncionalidade.FuncionalidadeEspecifica),
  );
  return entry ? { ...entry, name: `${entry.name}-${id}` } : {};
}

export const getConfigNavegacao = (id: unknown) => findNavigationData(funcionalidadesNavegacao, id);

export const isValidFunc = (id: unknown) => isFuncionalidadeEspecifica(id) || funcionalidadesNavegacao.some(hasId(id));

/** The configured entry with this id; the members of groups count too. */
export function findFunctionalityById(list: Talvez<Funcionalidade[]>, id: unknown): Funcionalidade | undefined {
  const matches = hasId(id);
  for (const entry of asList(list)) {
    if (matches(entry)) return entry;
    const member = entry.tipo === 'grupo' ? asList(entry.funcionalidades).find(matches) : undefined;
    if (member) return member;
  }
  return undefined;
}
