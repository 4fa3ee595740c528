import { useCallback } from 'react';
import { closeRoutes } from '../../core/navigation/places';
import { navigate } from '../../core/navigation/service';
import { useDispatch, useSelector } from '../../core/store';
import type { MarcasDias } from './period';
import { getPeriodoSelecionado, type Periodo, removePeriodo, setPeriodoSelecionado } from './slice';

/** Parameters of the period picker. Days are "yyyy-MM-dd". */
export interface CalendarListParams {
  dataInicial?: string | null;
  dataFinal?: string | null;
  minDate?: string;
  maxDate?: string;
  /** Months listed before and after the current one. */
  maxMesesPassado?: number;
  maxMesesFuturo?: number;
  /** A day of the month to show first. */
  current?: string;
  textoLoadingMeses?: string;
  disabledByDefault?: boolean;
  disableAllTouchEventsForDisabledDays?: boolean;
  /** Replaces the marks of the period. */
  markedDatesCalendar?: MarcasDias;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      CalendarList: CalendarListParams | undefined;
    }
  }
}

const PICKER = 'CalendarList';

/** A notification may have covered an open picker. The stack would return to that one, and to the screen below it. */
function openPicker(params?: CalendarListParams) {
  closeRoutes([PICKER]);
  navigate(PICKER, params);
}

/**
 * Opens the period picker, and reads or changes its period in the state. Screens usually need only `useAskForPeriod`.
 */
export function useCalendar() {
  const dispatch = useDispatch();
  const periodo = useSelector(getPeriodoSelecionado);
  return {
    /** For screens that always show the picker's period. */
    periodo,
    open: openPicker,
    setPeriodo: useCallback((novo: Periodo) => void dispatch(setPeriodoSelecionado(novo)), [dispatch]),
    removePeriodo: useCallback(() => void dispatch(removePeriodo()), [dispatch]),
  };
}
