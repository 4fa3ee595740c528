import type { Talvez } from '../core/types';
import type { Codigo, Regiao } from './types';

export interface RegiaoParams {
  idEstado?: string;
  idCidade?: Codigo | null;
  bairro?: string | null;
  lat?: string;
  lon?: string;
  dist?: number;
}

const placeOrRadius = ({ idEstado, idCidade, bairro }: Regiao, raioBuscaKm: Talvez<number>): RegiaoParams =>
  idEstado ? { idEstado, idCidade: idCidade || null, bairro: bairro || null } : { dist: raioBuscaKm || 200 };

/** For the pickers: a place or a position, never both. */
export function formatRegiaoParams(regiao: Talvez<Regiao>, raioBuscaKm?: Talvez<number>): RegiaoParams {
  if (!regiao) return {};
  const { idEstado, lat, lon } = regiao;
  return { ...(!idEstado && { lat, lon }), ...placeOrRadius(regiao, raioBuscaKm) };
}

/** For the search, which measures distances from a position even within a place. */
export function formatRegiaoToBuscaRede(regiao: Talvez<Regiao>, raioBuscaKm?: Talvez<number>): RegiaoParams {
  if (!regiao) return {};
  const { lat, lon } = regiao;
  return { ...(lat && lon && { lat, lon }), ...placeOrRadius(regiao, raioBuscaKm) };
}
