import { show } from '../../../core/alert';
import { CalendarListComponent } from '../../../ui/calendar/CalendarListComponent';
import { nothing } from './samples';

export const Calendar = () => (
  <CalendarListComponent
    maxMesesPassado={6}
    maxMesesFuturo={1}
    callbackGoBack={nothing}
    callbackAplicar={({ dataInicial, dataFinal }) => show({ message: `${dataInicial} a ${dataFinal}` })}
  />
);
