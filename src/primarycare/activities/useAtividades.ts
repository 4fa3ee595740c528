import { addDays, newDateTime } from '../../core/helpers/dates';
import { asList, toNumber } from '../../core/helpers/values';
import { useSelector } from '../../core/store';
import type { Numerico, Talvez } from '../../core/types';
import { getParametros } from '../config';
import type { AtividadeResumo, Codigo } from '../types';
import { useLoader } from '../useLoader';

/** Null if the period is missing or not a number. */
const daysFromNow = (days: Numerico, sign: 1 | -1): string | null =>
  addDays(newDateTime(), sign * toNumber(days, Number.NaN)).toJSON();

/** The person's activities around today: of all programmes, or of one group. */
export function useAtividades(idPrograma?: Codigo, idGrupo?: Codigo) {
  const parametros = useSelector(getParametros);
  return useLoader('listaAtividades', {
    renewsOnReturnTo: 'screen',
    subject: `${idPrograma}/${idGrupo}`,
    payload: () => ({
      idPrograma,
      idGrupo,
      dataInicial: daysFromNow(parametros.periodoEmDiasBuscaPassado, -1),
      dataFinal: daysFromNow(parametros.periodoEmDiasBuscaFuturo, 1),
    }),
    select: (answer: Talvez<{ atividades?: AtividadeResumo[] }>) => asList(answer?.atividades),
  });
}
