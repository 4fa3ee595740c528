import { parseDate } from '../../core/helpers/dates';
import { findValueIntoObject, toNumber } from '../../core/helpers/values';

type TipoOrdem = 'Number' | 'String' | 'Data';

type Chave = string | number | null;

const orNull = (numero: number) => (Number.isNaN(numero) ? null : numero);

const readers: Record<TipoOrdem, (valor: unknown) => Chave> = {
  // A number may have its unit behind it.
  Number: (valor) => toNumber(valor, orNull(Number.parseFloat(String(valor)))),
  String: (valor) => (typeof valor === 'string' || typeof valor === 'number' ? valor : null),
  // Negative, so that the newest date comes first.
  Data: (valor) => orNull(-parseDate(valor).getTime()),
};

function compare(a: string | number, b: string | number): number {
  // A subject may come as a number, which is neither less nor greater than a word.
  if (typeof a !== typeof b) return typeof a === 'number' ? -1 : 1;
  return a < b ? -1 : Number(a > b);
}

/** A sorted copy. Records without a value to compare come last, and equal ones keep their order. */
function order<Item>(lista: readonly Item[], caminho: string, tipo: string, direction: 1 | -1): Item[] {
  if (!Object.hasOwn(readers, tipo)) return [...lista];
  const read = readers[tipo as TipoOrdem];
  const linhas = lista.map((item) => ({ item, chave: read(findValueIntoObject<unknown>(item, caminho)) }));
  linhas.sort((a, b) => {
    if (a.chave === null || b.chave === null) return Number(a.chave === null) - Number(b.chave === null);
    return direction * compare(a.chave, b.chave);
  });
  return linhas.map(({ item }) => item);
}

/** Smallest number, first text or newest date first. */
export const orderFiltros = <Item>(lista: readonly Item[], caminho: string, tipo: string) =>
  order(lista, caminho, tipo, 1);

/** Largest number, last text or oldest date first. */
export const orderFiltrosDesc = <Item>(lista: readonly Item[], caminho: string, tipo: string) =>
  order(lista, caminho, tipo, -1);

/** @public */
export const orderCresc = orderFiltros;
export const orderDesc = orderFiltrosDesc;
