import type { Chave, RespostaCoparticipacao } from '../types';
import { campoCoparticipacao, campoServico, somaValorTotal } from './amounts';
import { EnumTipoAgrupamentoExtrato, mapListaByTipoAgrupamento, somaValorTotalPorAgrupador } from './grouping';

/**
 * The statement of a contract, or of one beneficiary in it. The key comes in an object,
 * because the records whose key is missing form a beneficiary of their own.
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
  const listaExtrato = mapListaByTipoAgrupamento(registros, agrupamento, versao);

  return {
    chaveUnica: beneficiario?.chaveUnica,
    nomeBeneficiario: beneficiario && (primeiro?.nomeBeneficiario ?? ''),
    listaExtrato,
    valorTotalServico: somaValorTotal(listaExtrato, campoServico(versao), versao),
    valorTotalCoparticipacao: somaValorTotal(listaExtrato, campoCoparticipacao(versao), versao),
    totalPorGrupo: somaValorTotalPorAgrupador(registros, EnumTipoAgrupamentoExtrato.beneficiario, versao),
    header: { idContrato, descricaoContrato: primeiro?.descricaoContrato, dataInicioPeriodoApuracao },
    versaoConfiguracaoIntegracao: versao,
  };
}

export type PayloadExtrato = ReturnType<typeof buildPayloadExtratoCoparticipacao>;
