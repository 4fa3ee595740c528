import { passesFilter, toFilter } from '../../core/helpers/text';
import { asList, toPosition } from '../../core/helpers/values';
import type { Numerico, Talvez } from '../../core/types';
import type { PrestadorNoMapa } from '../provider/position';
import { formatTextosPrestador } from '../provider/textFormat';
import type { Codigo, Prestador } from '../types';

export interface Secao {
  codigo_secao?: Codigo;
  descricao_secao?: string;
  /** HTML. */
  detalhamento_secao?: Talvez<string>;
}

export interface SecaoPrestadores {
  secao: Secao;
  data: Prestador[];
}

export const formatDataPrestadores = (rede: Talvez<Prestador[]>, formatacaoTexto?: Numerico): PrestadorNoMapa[] =>
  asList(rede).map((prestador) => ({
    ...formatTextosPrestador(prestador, formatacaoTexto),
    coords: toPosition(prestador.lat, prestador.lon) ?? { latitude: '', longitude: '' },
    pinStyle: 'default',
  }));

export function formatSecoesListaPrestadores(
  prestadores: Prestador[],
  secoes: Secao[],
  exibeSecoesVazias: boolean,
): SecaoPrestadores[] {
  if (prestadores.length === 0) return [];
  return secoes
    .map((secao) => ({ secao, data: prestadores.filter(({ sec_res }) => sec_res === secao.codigo_secao) }))
    .filter(({ data }) => exibeSecoesVazias || data.length > 0);
}

export function filterPrestadores(prestadores: PrestadorNoMapa[], texto: string) {
  const filter = toFilter(texto);
  return prestadores.filter(({ nome, esp }) => passesFilter(nome, filter) || passesFilter(esp, filter));
}

/** Several rows may share an id. */
export const keyOf = ({ id, esp }: Prestador, index: number) => `${id} ${esp} ${index}`;
