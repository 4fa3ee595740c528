import type { Talvez } from '../types';

/** A sign, then the whole part, perhaps with separated thousands, then the decimals. */
const NUMBER = /^(-?)(?=.*\d)(\d*|\d{1,3}([.,])\d{3}(?:\3\d{3})*)(?:[.,](\d*))?$/;

/**
 * Rewrites a number as "-1318.50", also from "R$ -1.318,50"; undefined if it is none. A single point or comma stands
 * before decimals, because servers send most amounts with a decimal point: "1.318" is less than two reais.
 */
function toPlainNumber(texto: string): string | undefined {
  const [found, sign, whole, , decimals] = NUMBER.exec(texto.replace(/R\$\s*/, '').trim()) ?? [];
  if (found === undefined) return undefined;
  return `${sign}${whole.replace(/\D/g, '') || '0'}${decimals ? `.${decimals}` : ''}`;
}

/**
 * Reads every number of a server or of an operator's settings, whether it comes as a number or as text. `otherwise`
 * replaces a missing, empty or unreadable one, but not 0.
 */
export function toNumber<Otherwise>(value: unknown, otherwise: Otherwise): number | Otherwise {
  const number = typeof value === 'string' ? Number(toPlainNumber(value)) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : otherwise;
}

/**
 * A place on the map. For an unknown one, servers send the number 0, an empty text or two zeros in any form. A single
 * "0.0" is a latitude in the north of Brazil.
 */
export function toPosition(lat: unknown, lon: unknown) {
  const latitude = toNumber(lat || null, Number.NaN);
  const longitude = toNumber(lon || null, Number.NaN);
  // "-23.550.520" would be at the pole.
  const isOnEarth = Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180;
  const isKnown = isOnEarth && (latitude !== 0 || longitude !== 0);
  return isKnown ? { latitude, longitude } : undefined;
}

const isMissing = (value: unknown) => String(value ?? '').trim() === '';

/** A number for a sum. If it can't be read it is NaN, and so is the sum: nobody knows it. */
export const toTerm = (value: unknown, ifMissing: number) =>
  isMissing(value) ? ifMissing : toNumber(value, Number.NaN);

/** An amount in reais as a number, without "R$". Empty without an amount; a text that is no number stays as it came. */
export function formatDefaultValue(quantia: Talvez<number | string | false>): string {
  const texto = toPlainNumber(typeof quantia === 'number' ? quantia.toFixed(2) : String(quantia));
  if (texto === undefined) return typeof quantia === 'string' ? quantia : '';
  const [inteiro, ...decimais] = texto.split('.');
  return [inteiro.replace(/\d(?=(\d{3})+(?!\d))/g, '$&.'), ...decimais].join(',');
}

let reais: Intl.NumberFormat | undefined;

/** An amount in cents as currency text. A negative amount loses its minus sign. */
export function formatCentsToBRL(centavos: Talvez<number | string>): string {
  const valor = toNumber(centavos, undefined);
  if (valor === undefined) return '';
  reais ??= new Intl.NumberFormat('pt-BR', { style: 'currency', currency: 'BRL' });
  return reais.format(Math.abs(valor) / 100);
}

/**
 * The value at a path such as "cartao.nome". If only the last key is missing the result is undefined, otherwise
 * `padrao`.
 */
export function findValueIntoObject<T = string>(
  objeto: unknown,
  caminho: Talvez<string>,
  padrao: NoInfer<T> | '' = '',
): T | '' | undefined {
  if (typeof caminho !== 'string') return padrao;
  let valor = objeto;
  for (const chave of caminho.split('.')) {
    if (valor === null || valor === undefined) return padrao;
    valor = (valor as Record<string, unknown>)[chave];
  }
  return valor as T | undefined;
}

/** The extension with its point, from an address that may end in a query. */
export const getExtensionFromURLFile = (endereco: Talvez<string>) => endereco?.match(/\.\w{3,4}(?=\?|$)/)?.[0] ?? '';

/** Some operators send an empty object or text for an empty list. */
export const asList = <T>(value: Talvez<T[]>): T[] => (Array.isArray(value) ? value : []);

/** Whether a server's answer holds nothing: it may be left out, or be an empty text, list or object. */
export const isHollow = (value: unknown) =>
  typeof value === 'object' ? Object.keys(value ?? {}).length === 0 : !value;

/** The fields that have a value: what a server leaves empty replaces nothing that is known. `false` and 0 are values. */
export const filledFields = <Fields extends object>(fields: Talvez<Fields>) =>
  Object.fromEntries(
    Object.entries(fields ?? {}).filter(
      ([, value]) => ['boolean', 'number'].includes(typeof value) || !isHollow(value),
    ),
  ) as Partial<Fields>;

export const isLink = (texto: unknown): texto is string => typeof texto === 'string' && /^https?:\/\//.test(texto);

const cores = ['#8CE38C', '#FFDB7B', '#FCC99E', '#FC9E9E', '#AD94E5', '#7BC2FF'] as const;

/** A colour for an avatar or a contract's badge. */
export const getCorAleatoria = () => cores[Math.floor(Math.random() * cores.length)];
