import { isDatePast } from '../../core/helpers/dates';
import { enumSituacaoAtividade, isFisishedActivity } from '../rules';
import type { AtividadeResumo } from '../types';

export interface SecaoAtividades {
  title: string;
  data: AtividadeResumo[];
}

const titles = ['A fazer', 'Atrasadas', 'Concluídas'] as const;

function titleOf({ situacao, dataSugerida }: AtividadeResumo): (typeof titles)[number] {
  if (isFisishedActivity(situacao?.codigo)) return 'Concluídas';
  return dataSugerida && isDatePast(dataSugerida) ? 'Atrasadas' : 'A fazer';
}

/** Without activities there are no sections, otherwise always all three. Each keeps the server's order. */
export function groupAtividades(atividades: AtividadeResumo[], exibeCanceladas?: boolean): SecaoAtividades[] {
  if (atividades.length === 0) return [];
  const shown = atividades.filter(
    ({ situacao }) => exibeCanceladas !== false || situacao?.codigo !== enumSituacaoAtividade.CANCELADO,
  );
  return titles.map((title) => ({ title, data: shown.filter((atividade) => titleOf(atividade) === title) }));
}
