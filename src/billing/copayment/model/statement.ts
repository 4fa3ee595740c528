import type { Chave, RespostaCoparticipacao } from '../types';
import { somaValorCoparticipacao, somaValorServico } from './amounts';
import { EnumTipoAgrupamentoExtrato, mapListaByTipoAgrupamento, somaValorTotalPorAgrupador } from './grouping';

/**
 * The statement of a contract, or of one beneficiary in it. The key comes wrapped, because the records without one are
 * a beneficiary too.
 */
export function buildPayloadExtratoCoparticipacao(
  { extrato, versaoConfiguracaoIntegracao: versao = 1, dataInicioPeriodoApuracao }: RespostaCoparticipacao,
  idContrato: Chave,
  beneficiario: { chaveUnica: Chave } | undefined,
  agrupamento: unknown,
) {
  const registros = (extrato ?? [])
    .filter((registro) => registro.idContrato === idContrato)
    .filter(({ chaveUnica }) => !beneficiario || chaveUnica === beneficiario.chaveUnica);
  const [primeiro] = registros;

  return {
    chaveUnica: beneficiario?.chaveUnica,
    nomeBeneficiario: beneficiario && (primeiro?.nomeBeneficiario ?? ''),
    listaExtrato: mapListaByTipoAgrupamento(registros, agrupamento, versao),
    valorTotalServico: somaValorServico(registros, versao),
    valorTotalCoparticipacao: somaValorCoparticipacao(registros, versao),
    totalPorGrupo: somaValorTotalPorAgrupador(registros, EnumTipoAgrupamentoExtrato.beneficiario, versao),
    header: { idContrato, descricaoContrato: primeiro?.descricaoContrato, dataInicioPeriodoApuracao },
    versaoConfiguracaoIntegracao: versao,
  };
}

export type PayloadExtrato = ReturnType<typeof buildPayloadExtratoCoparticipacao>;
