import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { store } from '../../core/store';
import { getPeriodoSelecionado, type Periodo } from './slice';
import { type CalendarListParams, useCalendar } from './useCalendar';

type OnApply = (periodo: Periodo) => void;

/** Opens the picker. A period that was applied there is handed over and removed when the picker has closed. */
export function useAskForPeriod() {
  const navigation = useNavigation();
  const { periodo, open, removePeriodo } = useCalendar();
  // Another screen may keep a period in the state: only one that has come since the question answers it.
  const question = useRef<{ onApply: OnApply; before: Periodo | null }>(undefined);

  useEffect(
    () =>
      navigation.addListener('focus', () => {
        const asked = question.current;
        question.current = undefined;
        const applied = getPeriodoSelecionado(store.getState());
        if (!asked || !applied || applied === asked.before) return;
        asked.onApply(applied);
        removePeriodo();
      }),
    [navigation, removePeriodo],
  );

  return (params: CalendarListParams, onApply: OnApply) => {
    question.current = { onApply, before: periodo };
    open(params);
  };
}
