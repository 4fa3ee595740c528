import { memo, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import Calendar, { type CalendarProps } from 'react-native-calendars/src/calendar';
import { EnumDiasAbreviatura } from '../../core/helpers/dates';
import { fontWeightsIOS, Sans } from '../text';
import { getColors, isAndroid, useStyles } from '../theme';
import { getCalendarTheme } from './calendarTheme';
import { type Mes, NAMES_HEIGHT, TITLE_HEIGHT } from './months';
import './locale';

interface MonthProps
  extends Pick<
    CalendarProps,
    'minDate' | 'maxDate' | 'markedDates' | 'disabledByDefault' | 'disableAllTouchEventsForDisabledDays' | 'onDayPress'
  > {
  mes: Mes;
  textoLoading: string;
}

const Nothing = () => null;

/** One month of the list. Its days are drawn after everything that cannot wait, so that scrolling stays smooth. */
export const Month = memo(function Month({ mes, textoLoading, ...days }: MonthProps) {
  const styles = useStyles(getStyles);
  const theme = useStyles(getCalendarTheme);
  const drawn = useDeferredValue(true, false);
  if (!drawn) {
    return (
      <View style={[styles.loading, { height: mes.length }]}>
        <Sans>{textoLoading}</Sans>
      </View>
    );
  }
  return (
    <View style={{ height: mes.length }}>
      <Sans font="SemiBold" allowFontScaling={false} accessibilityRole="header" style={styles.title}>
        {mes.titulo}
      </Sans>
      <View aria-hidden style={styles.names}>
        {EnumDiasAbreviatura.map((name) => (
          <Sans key={name} allowFontScaling={false} style={styles.name}>
            {name}
          </Sans>
        ))}
      </View>
      <Calendar
        {...days}
        current={mes.key}
        markingType="period"
        theme={theme}
        customHeader={Nothing}
        hideExtraDays
        disableMonthChange
      />
    </View>
  );
});

const getStyles = () => {
  const { cinza77 } = getColors();
  return StyleSheet.create({
    loading: { alignItems: 'center', justifyContent: 'center' },
    title: {
      height: TITLE_HEIGHT,
      lineHeight: TITLE_HEIGHT,
      fontSize: 16,
      fontWeight: isAndroid() ? '900' : fontWeightsIOS.Semibold,
      textAlign: 'center',
    },
    names: { height: NAMES_HEIGHT, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 5 },
    name: { flex: 1, fontSize: 12, textAlign: 'center', color: cinza77 },
  });
};
