import { useCallback } from 'react';
import { navigate } from '../../core/navigation/service';
import { useDispatch, useSelector } from '../../core/store';
import type { MarcasDias } from './period';
import { getPeriodoSelecionado, type Periodo, removePeriodo, setPeriodoSelecionado } from './slice';

/** What an opener tells the period picker. Days are "yyyy-MM-dd". */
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
  /** Shown in place of the marks of the period. */
  markedDatesCalendar?: MarcasDias;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      CalendarList: CalendarListParams | undefined;
    }
  }
}

/** The period picker and the period in its state. A screen that needs a period takes `useAskForPeriod`. */
export function useCalendar() {
  const dispatch = useDispatch();
  const periodo = useSelector(getPeriodoSelecionado);
  return {
    /** For a screen that follows the picker's period by itself. */
    periodo,
    open: useCallback((params?: CalendarListParams) => navigate('CalendarList', params), []),
    setPeriodo: useCallback((novo: Periodo) => void dispatch(setPeriodoSelecionado(novo)), [dispatch]),
    removePeriodo: useCallback(() => void dispatch(removePeriodo()), [dispatch]),
  };
}
