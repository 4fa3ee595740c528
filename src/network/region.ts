import { toNumber } from '../core/helpers/values';
import type { Numerico, Talvez } from '../core/types';
import type { Codigo, Regiao } from './types';

export interface RegiaoParams {
  idEstado?: string;
  idCidade?: Codigo | null;
  bairro?: string | null;
  lat?: string;
  lon?: string;
  dist?: number;
}

const placeOrRadius = ({ idEstado, idCidade, bairro }: Regiao, raioBuscaKm: Numerico): RegiaoParams =>
  idEstado
    ? { idEstado, idCidade: idCidade || null, bairro: bairro || null }
    : { dist: toNumber(raioBuscaKm, 0) || 200 };

/** The region as the pickers send it: a place or a position, never both. */
export function formatRegiaoParams(regiao: Talvez<Regiao>, raioBuscaKm?: Numerico): RegiaoParams {
  if (!regiao) return {};
  const { idEstado, lat, lon } = regiao;
  return { ...(!idEstado && { lat, lon }), ...placeOrRadius(regiao, raioBuscaKm) };
}

/** The region as the search sends it: a place keeps its position, from which the distances are measured. */
export function formatRegiaoToBuscaRede(regiao: Talvez<Regiao>, raioBuscaKm?: Numerico): RegiaoParams {
  if (!regiao) return {};
  const { lat, lon } = regiao;
  return { ...(lat && lon && { lat, lon }), ...placeOrRadius(regiao, raioBuscaKm) };
}
