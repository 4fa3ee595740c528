import { useCallback } from 'react';
import type { OfferedDays } from '../../appointments';
import { useDispatch, useSelector } from '../../core/store';
import { useBookingNavigation } from '../routes';
import { type DiaCalendario, getDiaSelecionado, removeDia, setDiaSelecionado } from './slice';

export function useCalendarDay(onSet?: (dia: DiaCalendario) => void) {
  const dispatch = useDispatch();
  const navigation = useBookingNavigation();
  return {
    dia: useSelector(getDiaSelecionado),
    open: (params: OfferedDays) => navigation.navigate('CalendarDay', params),
    setDia: useCallback(
      (dia: DiaCalendario) => {
        dispatch(setDiaSelecionado(dia));
        onSet?.(dia);
      },
      [dispatch, onSet],
    ),
    removeDia: useCallback(() => void dispatch(removeDia()), [dispatch]),
  };
}
