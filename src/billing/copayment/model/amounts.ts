import { formatCentsToBRL, formatDefaultValue } from '../../../core/helpers/values';
import type { Quantia, Registros, Versao } from '../types';

type CampoValor = 'valorServico' | 'valorCoparticipacao' | 'valorTotalServico' | 'valorTotalCoparticipacao';

export const isEmCentavos = (versao: Versao) => versao === 2;

function toNumber(quantia: Quantia, otherwise: number): number {
  const numero = quantia === null || quantia === '' ? Number.NaN : Number(quantia);
  return Number.isFinite(numero) ? numero : otherwise;
}

/** Reais are rounded to whole cents, and never to a negative zero. */
export const roundSoma = (soma: number, versao: Versao) => (isEmCentavos(versao) ? soma : Number(soma.toFixed(2)) || 0);

function somaValorTotal(lista: Registros, campo: CampoValor, versao: Versao): number {
  let soma = 0;
  for (const registro of lista) {
    const vezes = isEmCentavos(versao) ? 1 : toNumber(registro.quantidade, 1);
    soma += toNumber(registro[campo], 0) * vezes;
  }
  return roundSoma(soma, versao);
}

export const somaValorServico = (lista: Registros, versao?: Versao) =>
  somaValorTotal(lista, isEmCentavos(versao) ? 'valorTotalServico' : 'valorServico', versao);

export const somaValorCoparticipacao = (lista: Registros, versao?: Versao) =>
  somaValorTotal(lista, isEmCentavos(versao) ? 'valorTotalCoparticipacao' : 'valorCoparticipacao', versao);

/** With "R$". Cents lose their sign. */
export const formatValorMonetario = (valor: Quantia, versao?: Versao) =>
  isEmCentavos(versao) ? formatCentsToBRL(valor ?? undefined) : `R$ ${formatDefaultValue(valor)}`;

/** For a column whose heading names the currency. */
export const formatValorColuna = (valor: number, versao: Versao) =>
  formatDefaultValue(isEmCentavos(versao) ? valor / 100 : valor);
