import isURL from 'validator/lib/isURL';
import type { Talvez } from '../../core/types';
import type { Endereco } from './types';

export const isNotEmpty = (value: Talvez<string>): value is string => String(value ?? '').trim() !== '';

export const validateUrl = (value: Talvez<string>) => typeof value === 'string' && isURL(value);

/** Leaves out missing parts and their separators. */
export const joinParts = (separator: string, ...parts: Talvez<string>[]) => parts.filter(isNotEmpty).join(separator);

/** The whole address on one line. */
export function formatEndereco(local: Endereco) {
  const { endereco, numero, complemento, bairro } = local;
  const cidade = local.cidade || local.nome_cidade;
  return joinParts(', ', endereco, numero, complemento, bairro, cidade, local.estado || local.uf_estado);
}
