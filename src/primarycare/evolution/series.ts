import { convertToDate, EnumDateFormat, formatByFormato, parseDate } from '../../core/helpers/dates';
import { asList } from '../../core/helpers/values';
import type { Talvez } from '../../core/types';
import { convertToNumber, getMaxValue, getMinValue, hasMinMax, isNumber } from '../rules';

type Valor = Talvez<string | number>;

export interface Resposta {
  data?: Talvez<string>;
  valor?: Valor;
}

export interface Indicador {
  codigo: string | number;
  nome?: Talvez<string>;
  valorUltimaAtualizacao?: Valor;
  unidadeMedida?: Talvez<{ descricao?: Talvez<string> }>;
  historicoRespostas?: Talvez<Resposta[]>;
}

export interface Ponto {
  x: string;
  y: string | number;
}

export type Serie = ReturnType<typeof toSerie>;

const cores = ['#4caf50', '#ff5722', '#2196f3', '#8e24aa', '#cddc39'];

/** An empty value would be read as 0, which nobody has measured. */
const hasValue = ({ valor }: Resposta) => String(valor ?? '').trim() !== '';

/** A date that can't be read counts as the earliest. */
const momentOf = ({ data }: Resposta) => parseDate(data).getTime() || 0;

export const formatDia = ({ data }: Resposta, formato: number) => formatByFormato(convertToDate(data), formato);

export function toSerie({ codigo, nome, valorUltimaAtualizacao, historicoRespostas, ...indicador }: Indicador) {
  const unidadeMedida = indicador.unidadeMedida?.descricao ?? '';
  const respostas = asList(historicoRespostas)
    .filter(({ data }) => data)
    .sort((a, b) => momentOf(a) - momentOf(b));
  const medidas = respostas.filter(hasValue);
  return {
    id: codigo,
    nome,
    cor: cores[Math.floor(Math.random() * cores.length)],
    valorAtual: valorUltimaAtualizacao,
    unidadeMedida,
    indicadores: { nome: nome ?? '', unidadeMedida, data: [...respostas].reverse() },
    exibeGrafico: medidas.every(({ valor }) => isNumber(valor)),
    exibeVazio: respostas.length === 0,
    dataGrafico: medidas.map(
      (resposta): Ponto => ({
        x: formatDia(resposta, EnumDateFormat.dayMonth),
        y: convertToNumber(resposta.valor ?? ''),
      }),
    ),
  };
}

/** The fixed range of the vertical axis. If undefined, the chart chooses its own range. */
export function getBounds({ valorAtual, dataGrafico }: Serie) {
  if (!isNumber(valorAtual) || dataGrafico.length === 0) return undefined;
  const bounds = { min: Number(getMinValue(dataGrafico, 'y')) - 1, max: Number(getMaxValue(dataGrafico, 'y')) + 1 };
  return hasMinMax(bounds) ? bounds : undefined;
}
