import { useNavigation } from '@react-navigation/native';
import { getRouteParams, type ScreenProps } from '../../core/functionalities/routeParams';
import { useWayBack } from '../../core/navigation/waysBack';
import { Screen } from '../layout';
import { MonthList } from './MonthList';
import { PeriodPicker } from './PeriodPicker';
import type { Periodo } from './slice';
import { type CalendarListParams, useCalendar } from './useCalendar';
import { usePeriod } from './usePeriod';

/** The period picker as a screen. It stores the chosen period in the state, where `useAskForPeriod` reads it. */
export function CalendarListScreen(props: ScreenProps<CalendarListParams>) {
  const { markedDatesCalendar, dataInicial, dataFinal, ...months } = getRouteParams(props);
  const { periodo, marcas, pressDay, clear } = usePeriod({ dataInicial, dataFinal, maxDate: months.maxDate });
  const { setPeriodo, removePeriodo } = useCalendar();
  const navigation = useNavigation();
  const cancel = useWayBack();

  const clearAll = () => {
    clear();
    removePeriodo();
  };
  const apply = (chosen: Periodo) => {
    if (!navigation.isFocused()) return;
    setPeriodo(chosen);
    navigation.goBack();
  };

  return (
    <Screen>
      <PeriodPicker periodo={periodo} onCancel={cancel} onClear={clearAll} onApply={apply}>
        <MonthList {...months} marcas={markedDatesCalendar ?? marcas} onDayPress={pressDay} />
      </PeriodPicker>
    </Screen>
  );
}
