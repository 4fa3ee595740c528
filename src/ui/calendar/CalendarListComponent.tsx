import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Sans } from '../text';
import { useStyles } from '../theme';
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

/** The calendar is large: its code loads when the first one opens. */
const loadMonths = () => (require('./MonthList') as typeof import('./MonthList')).MonthList;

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
  const [Months, setMonths] = useState<ReturnType<typeof loadMonths>>();
  return (
    <View style={styles.container}>
      <PeriodPicker periodo={periodo} onCancel={() => callbackGoBack()} onClear={clear} onApply={callbackAplicar}>
        <View style={styles.months} onLayout={() => setMonths(loadMonths)}>
          <Sans style={styles.title}>Calendário....</Sans>
          {Months && <Months {...months} marcas={marcas} onDayPress={pressDay} />}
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
