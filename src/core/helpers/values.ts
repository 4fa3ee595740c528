import type { Talvez } from '../types';

type Quantia = Talvez<number | string | false>;

/** An amount in reais as number text, without a currency sign; nothing for no amount. */
export function formatDefaultValue(quantia: Quantia): string {
  if (quantia === null || quantia === undefined || quantia === '' || quantia === false) return '';
  if (Number.isNaN(quantia)) return '';
  const texto = typeof quantia === 'number' ? quantia.toFixed(2) : quantia;
  // Only the whole part is grouped: a text can have more than three decimals.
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

/** The value under a dotted path of keys. A missing last key gives undefined, any other missing key `padrao`. */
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

/** An operator's system may write an empty list as an empty record or text. */
export const asList = <T>(value: Talvez<T[]>): T[] => (Array.isArray(value) ? value : []);

export const isLink = (texto: unknown): texto is string => typeof texto === 'string' && /^https?:\/\//.test(texto);

const cores = ['#8CE38C', '#FFDB7B', '#FCC99E', '#FC9E9E', '#AD94E5', '#7BC2FF'] as const;

/** A colour for an avatar or a contract's badge. */
export const getCorAleatoria = () => cores[Math.floor(Math.random() * cores.length)];
