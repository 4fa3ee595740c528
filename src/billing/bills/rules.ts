import { toTerm } from '../../core/helpers/values';
import { type DetalheDebito, EnumSituacaoBoleto, EnumTipoCobranca, type ParametrosBoleto, type Valor } from './types';

const isPago = ({ situacao }: DetalheDebito) => situacao?.id === EnumSituacaoBoleto.pago;

const isAPagar = ({ situacao }: DetalheDebito) =>
  situacao?.id === EnumSituacaoBoleto.aberto || situacao?.id === EnumSituacaoBoleto.vencido;

/** Whether the member has to pay it. Debits and payroll deductions happen by themselves. */
export const exibirComponentBoleto = (debito: DetalheDebito) =>
  debito.tipoCobranca?.id === EnumTipoCobranca.boleto && isAPagar(debito);

export const exibirDataPagamento = (debito: DetalheDebito) => isPago(debito) && Boolean(debito.dataPagamento);

export const exibirAtualizacaValor = (debito: DetalheDebito) => Boolean(debito.atualizacaoValor);

export const visualizarBoletoPdf = (parametros: ParametrosBoleto, debito: DetalheDebito) =>
  Boolean(parametros.visualizarBoletoEmPdf && exibirComponentBoleto(debito) && debito.boletoPdf?.ativo);

export const visualizarResumoCobranca = (parametros: ParametrosBoleto, debito: DetalheDebito) =>
  Boolean(parametros.visualizarResumoCobranca && debito.resumoCobranca?.ativo);

export const visualizarComprovante = (parametros: ParametrosBoleto, debito: DetalheDebito) =>
  Boolean(parametros.visualizarComprovantePagamento && isPago(debito) && debito.comprovantePagamento?.ativo);

export const visualizarResumoCobrancaPdf = (parametros: ParametrosBoleto = {}) =>
  Boolean(parametros.visualizarResumoCobrancaPdf);

/** The two parts of the big amount. One that can't be read has no cents. */
export function getValor(valor: Valor): { inteiro: string; centavos?: string } {
  const reais = toTerm(valor, 0);
  if (Number.isNaN(reais)) return { inteiro: '-' };
  const [inteiro, centavos] = reais.toFixed(2).split('.');
  return { inteiro, centavos };
}
