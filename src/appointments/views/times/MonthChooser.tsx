import { differenceInCalendarMonths } from 'date-fns/differenceInCalendarMonths';
import { useMemo } from 'react';
import { formatToApiDateFromDate, parseDate } from '../../../core/helpers/dates';
import { useSelector } from '../../../core/store';
import { MonthList } from '../../../ui/calendar/MonthList';
import { CancelHeader } from '../../../ui/header/CancelHeader';
import { getColors, getCorPrimariaAplicacao } from '../../../ui/theme';

// Replaces the library's own labels for marked days, which are English.
const offered = {
  selected: true,
  disabled: false,
  disableTouchEvent: false,
  accessibilityLabel: 'com horários livres',
};
const notOffered = { disabled: true, accessibilityLabel: 'sem horários livres' };

/** What the month chooser needs to offer these days, which are "yyyy-MM-dd" and ascending. */
export const toOfferedDays = (days: string[]) => ({
  current: days[0],
  minDate: days[0],
  maxDate: days[days.length - 1],
  markedDates: Object.fromEntries(days.map((day) => [day, offered])),
});

export type OfferedDays = ReturnType<typeof toOfferedDays>;

interface MonthChooserProps extends OfferedDays {
  /** Should stay the same function, or every day is drawn anew. */
  onChoose: (day: string) => void;
  onCancel: () => void;
}

const monthsFromToday = (day: string) => differenceInCalendarMonths(parseDate(day), new Date());

/** The months from the first offered day to the last, for a screen or a modal. Only offered days can be pressed. */
export function MonthChooser({ current, minDate, maxDate, markedDates, onChoose, onCancel }: MonthChooserProps) {
  const textColor = useSelector(getCorPrimariaAplicacao);
  const marcas = useMemo(() => {
    const look = { textColor, color: getColors().branco };
    const marks = Object.entries(markedDates).map(([day, mark]) => [day, { ...mark, ...look }]);
    // Without a mark of its own, today would look and act like a day on offer.
    return Object.fromEntries([[formatToApiDateFromDate(new Date()), notOffered], ...marks]);
  }, [markedDates, textColor]);

  return (
    <>
      <CancelHeader title="Selecionar data" titleSize={18} onCancel={onCancel} />
      <MonthList
        current={current}
        minDate={minDate}
        maxDate={maxDate}
        maxMesesPassado={-monthsFromToday(current)}
        maxMesesFuturo={monthsFromToday(maxDate)}
        marcas={marcas}
        disabledByDefault
        disableAllTouchEventsForDisabledDays
        onDayPress={onChoose}
      />
    </>
  );
}
