import type { Talvez } from '../../core/types';
import type { Prestador } from '../types';
import { stopWords } from './stopWords';
import type { PrestadorDetalhe } from './types';

const upperCase = 1;
const camelCase = 2;

const capitalizeFirstLetter = (text: string) =>
  text
    .toLowerCase()
    .split(' ')
    .map((word) => (stopWords.has(word) ? word : word.charAt(0).toUpperCase() + word.slice(1)))
    .join(' ');

/** A text in the letter case that the operator has chosen. */
export function applyTextFormat(text: Talvez<string>, format: Talvez<number>): string {
  const given = text ?? '';
  if (format === upperCase) return given.toUpperCase();
  return format === camelCase ? capitalizeFirstLetter(given) : given;
}

function formatFields<Item>(record: Item, fields: (keyof Item)[], format: Talvez<number>): Item {
  if (!format) return record;
  const formatted = fields.map((field) => {
    const value: unknown = record[field];
    return [field, typeof value === 'string' || value === undefined ? applyTextFormat(value, format) : value];
  });
  return { ...record, ...Object.fromEntries(formatted) };
}

export const formatTextosPrestador = (prestador: Prestador, format: Talvez<number>) =>
  formatFields(prestador, ['nome', 'esp', 'bairro', 'endereco', 'complemento'], format);

export const formatTextosDetalhePrestador = (detalhe: PrestadorDetalhe, format: Talvez<number>) =>
  formatFields(detalhe, ['nome_prestador', 'especialidade', 'bairro', 'endereco', 'nome_cidade'], format);
