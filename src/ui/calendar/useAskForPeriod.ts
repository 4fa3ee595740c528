import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { store } from '../../core/store';
import { getPeriodoSelecionado, type Periodo } from './slice';
import { type CalendarListParams, useCalendar } from './useCalendar';

interface Question {
  /** The period that the picker opened with. */
  current: Periodo | null;
  onApply: (periodo: Periodo) => void;
  onClear?: () => void;
}

/** All screens share the picker, so only the latest question gets an answer. */
let latest: Question | undefined;

/**
 * Opens the period picker. After it has closed, calls `onApply` with a chosen period, or `onClear` if it was removed.
 */
export function useAskForPeriod() {
  const navigation = useNavigation();
  const { open, setPeriodo, removePeriodo } = useCalendar();
  const question = useRef<Question>(undefined);

  useEffect(
    () =>
      navigation.addListener('focus', () => {
        const asked = question.current;
        question.current = undefined;
        if (!asked || asked !== latest) return;
        const periodo = getPeriodoSelecionado(store.getState());
        removePeriodo();
        if (periodo === asked.current) return;
        if (periodo) asked.onApply(periodo);
        else asked.onClear?.();
      }),
    [navigation, removePeriodo],
  );

  return (params: CalendarListParams, onApply: Question['onApply'], onClear?: Question['onClear']) => {
    const { dataInicial, dataFinal } = params;
    const current = dataInicial && dataFinal ? { dataInicial, dataFinal } : null;
    question.current = latest = { current, onApply, onClear };
    // Stored before the picker opens. If it is missing afterwards, the member has removed it.
    if (current) setPeriodo(current);
    else removePeriodo();
    open(params);
  };
}
