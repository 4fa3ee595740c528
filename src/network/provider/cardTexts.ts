import { toNumber } from '../../core/helpers/values';
import type { Talvez } from '../../core/types';
import type { Prestador } from '../types';
import { isNotEmpty, joinParts } from './texts';

const STREET_LENGTH = 35;

export const formatBairroCidade = ({ bairro, cid }: Partial<Prestador>) => joinParts(', ', bairro, cid);

/** The street line. With a number or a complement it ends in a comma, because district and city follow below. */
export function formatEnderecoListPrestador({ endereco, numero, complemento }: Partial<Prestador>) {
  if (!isNotEmpty(endereco)) return '';
  const rest = joinParts(', ', numero, complemento);
  const line = rest ? `${endereco}, ${rest}, ` : endereco;
  return line.length >= STREET_LENGTH ? `${line.slice(0, STREET_LENGTH)}...` : line;
}

export function formatDistancia(distancia: Talvez<number | string>) {
  const km = toNumber(distancia, 0);
  if (!km) return '';
  return km < 1 ? `${Math.trunc(km * 1000)} m` : `${(Math.round(km * 10) / 10).toFixed(1)} km`;
}
