import { parseDate } from '../../core/helpers/dates';
import type { DadosAnexo, Opcao } from './types';

export const maisRecentes: Opcao = { id: 1, descricao: 'Mais recentes' };
export const maisAntigos: Opcao = { id: 2, descricao: 'Mais antigos' };

const momentOf = ({ dataInclusao }: DadosAnexo) => parseDate(dataInclusao).getTime() || 0;

/** Until the member applies a choice, the order is the server's. A document without a date counts as the oldest. */
export function orderAnexos(anexos: DadosAnexo[], ordem?: Opcao) {
  if (!ordem) return anexos;
  const sign = ordem.id === maisAntigos.id ? 1 : -1;
  return [...anexos].sort((a, b) => sign * (momentOf(a) - momentOf(b)));
}
