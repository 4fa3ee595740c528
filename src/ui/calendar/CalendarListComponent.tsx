import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Sans } from '../text';
import { useStyles } from '../theme';
import { MonthList } from './MonthList';
import { PeriodPicker } from './PeriodPicker';
import type { Periodo } from './slice';
import type { CalendarListParams } from './useCalendar';
import { usePeriod } from './usePeriod';

interface CalendarListComponentProps
  extends Pick<
    CalendarListParams,
    'dataInicial' | 'dataFinal' | 'maxDate' | 'maxMesesPassado' | 'maxMesesFuturo' | 'textoLoadingMeses'
  > {
  callbackGoBack: () => void;
  callbackAplicar: (periodo: Periodo) => void;
}

/** The period picker for a modal of the screen. The screen closes the modal in the callbacks. */
export function CalendarListComponent({
  dataInicial,
  dataFinal,
  callbackGoBack,
  callbackAplicar,
  ...months
}: CalendarListComponentProps) {
  const styles = useStyles(getStyles);
  const { periodo, marcas, pressDay, clear } = usePeriod({ dataInicial, dataFinal, maxDate: months.maxDate });
  const [isLaidOut, setLaidOut] = useState(false);
  return (
    <View style={styles.container}>
      <PeriodPicker periodo={periodo} onCancel={() => callbackGoBack()} onClear={clear} onApply={callbackAplicar}>
        <View style={styles.months} onLayout={() => setLaidOut(true)}>
          <Sans style={styles.title}>Calendário....</Sans>
          {isLaidOut && <MonthList {...months} marcas={marcas} onDayPress={pressDay} />}
        </View>
      </PeriodPicker>
    </View>
  );
}

const getStyles = () =>
  StyleSheet.create({
    container: { flex: 1 },
    months: { flex: 1 },
    title: { paddingVertical: 8, fontSize: 12, textAlign: 'center' },
  });
