import { useCallback } from 'react';
import { type ConsultasRoutes, MonthChooser } from '../../appointments';
import type { StackScreenProps } from '../../core/navigation/routes';
import { useWayBack } from '../../core/navigation/waysBack';
import { Screen } from '../../ui/layout';
import { useCalendarDay } from './useCalendarDay';

export function CalendarDay({ navigation, route }: StackScreenProps<ConsultasRoutes, 'CalendarDay'>) {
  const { setDia } = useCalendarDay(navigation.goBack);
  const cancel = useWayBack();
  // A second tap would close the screen below too.
  const choose = useCallback(
    (dateString: string) => navigation.isFocused() && setDia({ dateString }),
    [navigation, setDia],
  );
  return (
    <Screen>
      <MonthChooser {...route.params} onChoose={choose} onCancel={cancel} />
    </Screen>
  );
}
