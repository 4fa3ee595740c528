import { formatCentsToBRL, formatDefaultValue, toTerm } from '../../../core/helpers/values';
import type { Quantia, Registros, Versao } from '../types';

type CampoValor = 'valorServico' | 'valorCoparticipacao' | 'valorTotalServico' | 'valorTotalCoparticipacao';

export const isEmCentavos = (versao: Versao) => versao === 2;

/** Reais are rounded to whole cents, and never to a negative zero. */
export const roundSoma = (soma: number, versao: Versao) => (isEmCentavos(versao) ? soma : Number(soma.toFixed(2)) + 0);

export const campoServico = (versao: Versao) => (isEmCentavos(versao) ? 'valorTotalServico' : 'valorServico');

export const campoCoparticipacao = (versao: Versao) =>
  isEmCentavos(versao) ? 'valorTotalCoparticipacao' : 'valorCoparticipacao';

/** The sum of all records in all groups, rounded once at the end. */
export function somaValorTotal(grupos: readonly { data: Registros }[], campo: CampoValor, versao: Versao = 1): number {
  let soma = 0;
  for (const { data } of grupos) {
    for (const registro of data) {
      const vezes = isEmCentavos(versao) ? 1 : toTerm(registro.quantidade, 1);
      soma += toTerm(registro[campo], 0) * vezes;
    }
  }
  return roundSoma(soma, versao);
}

export const somaValorServico = (data: Registros, versao?: Versao) =>
  somaValorTotal([{ data }], campoServico(versao), versao);

export const somaValorCoparticipacao = (data: Registros, versao?: Versao) =>
  somaValorTotal([{ data }], campoCoparticipacao(versao), versao);

/** With "R$". An amount in cents loses its minus sign. */
export function formatValorMonetario(valor: Quantia, versao?: Versao): string {
  if (Number.isNaN(toTerm(valor, 0))) return 'R$ -';
  return isEmCentavos(versao) ? formatCentsToBRL(valor) : `R$ ${formatDefaultValue(valor)}`;
}

/** Without "R$", for a column whose heading names the currency. */
export const formatValorColuna = (valor: number, versao: Versao) =>
  formatDefaultValue(isEmCentavos(versao) ? valor / 100 : valor);
