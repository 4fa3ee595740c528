import type { Talvez } from '../types';

type Quantia = Talvez<number | string | false>;

/** An amount in reais as a number, without "R$". Empty without an amount. */
export function formatDefaultValue(quantia: Quantia): string {
  if (quantia === null || quantia === undefined || quantia === '' || quantia === false) return '';
  if (Number.isNaN(quantia)) return '';
  const texto = typeof quantia === 'number' ? quantia.toFixed(2) : quantia;
  // Dots separate thousands only before the comma, since a text can have more than three decimals.
  const [inteiro, ...decimais] = texto.replace('.', ',').split(',');
  return [inteiro.replace(/\d(?=(\d{3})+(?!\d))/g, '$&.'), ...decimais].join(',');
}

let reais: Intl.NumberFormat | undefined;

/** An amount in cents as currency text. A negative amount loses its minus sign. */
export function formatCentsToBRL(centavos: Talvez<number | string>): string {
  const valor = Math.abs(Number(centavos)) / 100;
  if (Number.isNaN(valor)) return '';
  reais ??= new Intl.NumberFormat('pt-BR', { style: 'currency', currency: 'BRL' });
  return reais.format(valor);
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

/** A number that may come as text. `otherwise` replaces a missing, empty or unreadable one, but not 0. */
export function toNumber<Otherwise>(value: unknown, otherwise: Otherwise): number | Otherwise {
  const number = typeof value === 'string' && value.trim() ? Number(value) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : otherwise;
}

/** Some operators send an empty object or text for an empty list. */
export const asList = <T>(value: Talvez<T[]>): T[] => (Array.isArray(value) ? value : []);

export const isLink = (texto: unknown): texto is string => typeof texto === 'string' && /^https?:\/\//.test(texto);

const cores = ['#8CE38C', '#FFDB7B', '#FCC99E', '#FC9E9E', '#AD94E5', '#7BC2FF'] as const;

/** A colour for an avatar or a contract's badge. */
export const getCorAleatoria = () => cores[Math.floor(Math.random() * cores.length)];
