import { reportCrash } from '../../../core/crash';
import type { Talvez } from '../../../core/types';
import type { Periodo } from '../../../ui/calendar';
import { mapListaByContrato, type SecaoContrato } from '../model/contracts';
import { EnumTipoAgrupamentoExtrato } from '../model/grouping';
import { buildPayloadGrafico } from '../model/shares';
import { formatTitleMesAno } from '../month/periods';
import type { ParametrosCoparticipacao, RespostaCoparticipacao } from '../types';

/** The operator's answer with what the dashboard draws from it. */
export interface ExtratoDashboard extends RespostaCoparticipacao {
  dataInicioPeriodoApuracao: string;
  dashboard: SecaoContrato[];
  valorCoparticipacao?: number;
  grafico?: ReturnType<typeof buildPayloadGrafico>;
}

export const emptyExtrato = ({ dataInicial, dataFinal }: Periodo): ExtratoDashboard => ({
  dataInicioPeriodoApuracao: dataInicial,
  dataFimPeriodoApuracao: dataFinal,
  dashboard: [],
});

/** An answer that cannot be grouped is an empty month. */
export function buildExtrato(
  resposta: Talvez<RespostaCoparticipacao>,
  periodo: Periodo,
  { maxFatiasGrafico, valorMinimo }: Partial<ParametrosCoparticipacao> = {},
): ExtratoDashboard {
  const { extrato, versaoConfiguracaoIntegracao: versao, dataInicioPeriodoApuracao: inicio } = resposta ?? {};
  if (!Array.isArray(extrato)) return emptyExtrato(periodo);
  try {
    const { tipoServico } = EnumTipoAgrupamentoExtrato;
    const grafico = buildPayloadGrafico(extrato, tipoServico, maxFatiasGrafico, valorMinimo, versao);
    return {
      ...resposta,
      dataInicioPeriodoApuracao: inicio && formatTitleMesAno(inicio).mes ? inicio : periodo.dataInicial,
      dashboard: mapListaByContrato(extrato, versao),
      valorCoparticipacao: grafico.valorTotalCoparticipacao,
      grafico,
    };
  } catch (error) {
    reportCrash(error);
    return emptyExtrato(periodo);
  }
}

/** The overlay is for a reload over a statement; the first load has the skeleton. */
export const exibirLoadinOpacity = (extrato: Talvez<ExtratoDashboard>, loading: boolean) => Boolean(extrato) && loading;
