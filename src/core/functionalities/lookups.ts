import { asList } from '../helpers/values';
import type { Funcionalidade, Talvez } from '../types';
import { EnumFuncionalidade } from './ids';
import { funcionalidadesNavegacao } from './table';
import type { TelaNavegacao } from './types';

/** The number in an id. Two ids with the same number mean the same functionality. */
function parseNumber(value: unknown): number | undefined {
  const number = typeof value === 'number' ? value : Number.parseFloat(String(value ?? ''));
  return Number.isNaN(number) ? undefined : number;
}

const leadingInteger = (id: unknown) => Number.parseInt(String(id), 10);

/** Whether the operator itself composes this functionality. Ids 9000 to 9999 share one entry of the table. */
export function isFuncionalidadeEspecifica(id: unknown): boolean {
  const integer = leadingInteger(id);
  return integer >= 9000 && integer <= 9999;
}

/** Gives a function that finds entries with this id. It finds none if the id isn't a number. */
function hasId(id: unknown) {
  const number = parseNumber(id);
  return (entry: { id?: unknown }) => number !== undefined && parseNumber(entry.id) === number;
}

/** A copy of the id's entry in the table, or an empty object. */
export function findNavigationData(table: readonly TelaNavegacao[], id: unknown): Partial<TelaNavegacao> {
  if (!isFuncionalidadeEspecifica(id)) return { ...table.find(hasId(id)) };
  const entry = table.find(
    (candidate) => leadingInteger(candidate.id) === Number(EnumFuncionalidade.FuncionalidadeEspecifica),
  );
  return entry ? { ...entry, name: `${entry.name}-${id}` } : {};
}

export const getConfigNavegacao = (id: unknown) => findNavigationData(funcionalidadesNavegacao, id);

export const isValidFunc = (id: unknown) => isFuncionalidadeEspecifica(id) || funcionalidadesNavegacao.some(hasId(id));

/** Some operators leave out that an entry is a group. */
export const isGroup = ({ tipo, funcionalidades }: Funcionalidade) =>
  tipo === 'grupo' || asList(funcionalidades).length > 0;

/** The configured entry with this id, also if it is inside a group. */
export function findFunctionalityById(list: Talvez<Funcionalidade[]>, id: unknown): Funcionalidade | undefined {
  const matches = hasId(id);
  for (const entry of asList(list)) {
    if (matches(entry)) return entry;
    const member = asList(entry.funcionalidades).find(matches);
    if (member) return member;
  }
  return undefined;
}
