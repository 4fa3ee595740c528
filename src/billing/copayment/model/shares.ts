import { toNumber } from '../../../core/helpers/values';
import type { Talvez } from '../../../core/types';
import type { Quantia, Registros, Versao } from '../types';
import { roundSoma, somaValorCoparticipacao, somaValorServico } from './amounts';
import { somaValorTotalPorAgrupador } from './grouping';

export interface Fatia {
  name: string;
  /** Whole percent of the total. */
  y: number;
}

export interface ResumoCoparticipacao {
  valorTotalCoparticipacao?: number;
  valorTotalServicos?: number;
  data?: { name: string; valor: number }[];
}

const OUTROS = 'Outros';

/** The groups with more than 1 % of the total, largest first; none if credits cancel the charges. */
function getShares(lista: Registros, agrupamento: unknown, total: number, versao: Versao) {
  if (total === 0) return [];
  return somaValorTotalPorAgrupador(lista, agrupamento, versao)
    .map(({ title, valorTotalCoparticipacao: valor }) => ({ title, valor, share: (valor * 100) / total }))
    .filter(({ share }) => share > 1)
    .map(({ title, valor, share }) => ({ title, valor, y: Math.round(share) }))
    .sort((a, b) => b.y - a.y);
}

const toFatia = (title: string, y: number): Fatia => ({ name: title ? `${title} - ${y}%` : `${y}%`, y });

const somaFatias = (fatias: Fatia[]) => fatias.reduce((soma, { y }) => soma + y, 0);

function foldPequenas(fatias: Fatia[], valorMinimo: Quantia): Fatia[] {
  const pequenas = fatias.filter(({ y }) => y < toNumber(valorMinimo, 0));
  if (pequenas.length < 2) return fatias;
  return [...fatias.slice(0, -pequenas.length), toFatia(OUTROS, somaFatias(pequenas))];
}

/** Sums up the smallest slices as "others". Does nothing if the operator sets no maximum of at least 1. */
function addSecaoOutros(fatias: Fatia[], maxFatias: Quantia): Fatia[] {
  const maximo = Math.trunc(toNumber(maxFatias, 0));
  if (!(maximo >= 1 && fatias.length > maximo)) return fatias;
  return [...fatias.slice(0, maximo - 1), { name: OUTROS, y: somaFatias(fatias.slice(maximo - 1)) }];
}

export function buildPayloadGrafico(
  lista: Registros,
  agrupamento: unknown,
  maxFatias: Quantia,
  valorMinimo: Quantia,
  versao: Versao = 1,
) {
  const valorTotalCoparticipacao = somaValorCoparticipacao(lista, versao);
  const fatias = getShares(lista, agrupamento, valorTotalCoparticipacao, versao).map(({ title, y }) =>
    toFatia(title, y),
  );
  return { valorTotalCoparticipacao, data: addSecaoOutros(foldPequenas(fatias, valorMinimo), maxFatias) };
}

/** The home feed's summary: up to `maxEntradas` groups, and after them one entry for the rest. */
export function buildPayloadRiruViv(
  lista: Talvez<Registros>,
  agrupamento: unknown,
  maxEntradas: number,
  versao: Versao = 1,
): ResumoCoparticipacao {
  if (!Array.isArray(lista) || lista.length === 0) return {};
  const valorTotalCoparticipacao = somaValorCoparticipacao(lista, versao);
  const grupos = getShares(lista, agrupamento, valorTotalCoparticipacao, versao);
  const data = grupos.slice(0, maxEntradas).map(({ title, valor }) => ({ name: title, valor }));
  if (grupos.length > maxEntradas) {
    const resto = grupos.slice(maxEntradas).reduce((soma, { valor }) => soma + valor, 0);
    data.push({ name: OUTROS, valor: roundSoma(resto, versao) });
  }
  return { valorTotalCoparticipacao, valorTotalServicos: somaValorServico(lista, versao), data };
}
