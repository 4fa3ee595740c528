import { EnumTipoAgrupamentoExtrato, findMesPedido, getLabelTipoUsuario, groupByKey } from '../../billing';
import { formatDefaultDate } from '../../core/helpers/dates';
import { toTerm } from '../../core/helpers/values';
import type { Talvez } from '../../core/types';
import type { Periodo } from '../../ui/calendar';
import type { Extrato, RegistroUtilizacao, RespostaUtilizacao, Secao } from './types';

type Registros = readonly RegistroUtilizacao[];

const getUnitario = ({ valorServico }: RegistroUtilizacao) => toTerm(valorServico, 0);
const getQuantidade = ({ quantidade }: RegistroUtilizacao) => toTerm(quantidade, 1);

/** Not rounded, unlike the totals, so the cards may add up to another sum. */
export const getValorRegistro = (registro: RegistroUtilizacao) => getUnitario(registro) * getQuantidade(registro);

/** Each unit value is rounded to whole cents before it is multiplied. */
export function somaValorTotal(sections: readonly { data: Registros }[]): string {
  let centavos = 0;
  for (const { data } of sections) {
    for (const registro of data) centavos += Math.round(getUnitario(registro) * 100) * getQuantidade(registro);
  }
  return (centavos / 100).toFixed(2);
}

function toSection(data: Registros, title: Talvez<string>, subtitle = ''): Secao {
  return { title: title ?? '', subtitle, data, totalPorGrupo: somaValorTotal([{ data }]) };
}

const formatByBeneficiario = (lista: Registros) =>
  [...groupByKey(lista, 'chaveUnica').values()].map((data) =>
    toSection(data, data[0].nomeBeneficiario, getLabelTipoUsuario(data[0].idTipoUsuario)),
  );

const formatByTipoServico = (lista: Registros) =>
  [...groupByKey(lista, 'idTipoServico').values()].map((data) => toSection(data, data[0].descricaoTipoServico));

export const mapListaByTipoAgrupamento = (lista: Registros, agrupamento: unknown) =>
  agrupamento === EnumTipoAgrupamentoExtrato.tipoServico ? formatByTipoServico(lista) : formatByBeneficiario(lista);

/** Keeps the requested period, so that the member can still go to the month before or after it. */
export const failedExtrato = (periodo: Periodo): Extrato => ({
  periodo,
  alerta: '',
  dataInicioPeriodoApuracao: periodo.dataInicial,
  dataFimPeriodoApuracao: periodo.dataFinal,
  error: true,
});

const readableOr = (dia: Talvez<string>, otherwise: string) => (dia && formatDefaultDate(dia) ? dia : otherwise);

export function buildExtrato(resposta: Talvez<RespostaUtilizacao>, periodo: Periodo, agrupamento: unknown): Extrato {
  if (!Array.isArray(resposta?.extrato)) return failedExtrato(periodo);
  const sections = mapListaByTipoAgrupamento(resposta.extrato, agrupamento);
  return {
    ...resposta,
    periodo,
    dataInicioPeriodoApuracao: readableOr(resposta.dataInicioPeriodoApuracao, periodo.dataInicial),
    dataFimPeriodoApuracao: readableOr(resposta.dataFimPeriodoApuracao, periodo.dataFinal),
    mesPedido: findMesPedido(periodo, resposta.dataInicioPeriodoApuracao, resposta.dataFimPeriodoApuracao),
    sections,
    totalGeral: somaValorTotal(sections),
  };
}

export const visualizarAlerta = ({ alerta }: Extrato, visible: boolean) =>
  visible && typeof alerta === 'string' && alerta !== '';
