import { useEffect, useRef } from 'react';
import { formatToApiDateFromDate, parseDate } from '../../core/helpers/dates';
import { useStackNavigation } from '../../core/navigation/routes';
import { store } from '../../core/store';
import { getPeriodoSelecionado, type Periodo } from '../../ui/calendar/slice';
import { useCalendar } from '../../ui/calendar/useCalendar';
import type { DeclaracaoRoutes } from './routes';
import type { TipoDeclaracao } from './types';

type IdTipo = TipoDeclaracao['idTipoDeclaracao'];

const toApiDate = (dia: string) => formatToApiDateFromDate(parseDate(dia));

/** Asks for a period, and opens the declaration of a type for it when the picker has closed. */
export function usePeriodFlow() {
  const navigation = useStackNavigation<DeclaracaoRoutes>();
  const { periodo, open, removePeriodo } = useCalendar();
  // Another screen may keep a period in the state: only one that has come since the question answers it.
  const question = useRef<{ idTipoDeclaracao: IdTipo; before: Periodo | null }>(undefined);

  useEffect(
    () =>
      navigation.addListener('focus', () => {
        const asked = question.current;
        question.current = undefined;
        const applied = getPeriodoSelecionado(store.getState());
        if (!asked || !applied || applied === asked.before) return;
        navigation.navigate('DeclaracaoPdf', {
          idTipoDeclaracao: asked.idTipoDeclaracao,
          dataInicial: toApiDate(applied.dataInicial),
          dataFinal: toApiDate(applied.dataFinal),
        });
        removePeriodo();
      }),
    [navigation, removePeriodo],
  );

  return (idTipoDeclaracao: IdTipo) => {
    question.current = { idTipoDeclaracao, before: periodo };
    open({ maxMesesFuturo: 0, dataInicial: null, dataFinal: null, maxDate: formatToApiDateFromDate(new Date()) });
  };
}
