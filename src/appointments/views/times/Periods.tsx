import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { parseDate } from '../../../core/helpers/dates';
import { useTextSize } from '../../../platform/text/size';
import { useStyles } from '../../../ui/theme';
import { Box, Line } from '../Box';
import { type FreeTime, TimePills, type TimesProps } from './TimePills';

const PERIODS = ['Madrugada', 'Manhã', 'Tarde', 'Noite'];
const HOURS_OF_PERIOD = 6;
const TITLE_WIDTH = 85;

/** All four periods of the day, each with its times in the order in which they came. */
export const groupByPeriod = <Time,>(horarios: Time[], startOf: TimesProps<Time>['startOf']) =>
  PERIODS.map((title, period) => ({
    title,
    data: horarios.filter((time) => Math.floor(parseDate(startOf(time)).getHours() / HOURS_OF_PERIOD) === period),
  }));

/** All free times of one professional's day. */
export function Periods<Time extends FreeTime>({ horarios, empty, ...pills }: TimesProps<Time> & { empty: ReactNode }) {
  const styles = useStyles(getStyles);
  const textSize = useTextSize();
  if (!horarios?.length) return empty;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Line strong text={`${horarios.length} horário(s) disponíveis`} />
      {groupByPeriod(horarios, pills.startOf)
        .filter(({ data }) => data.length > 0)
        .map(({ title, data }) => (
          <Box key={title} tinted style={styles.period}>
            <Line strong text={title} style={[styles.title, { minWidth: TITLE_WIDTH * textSize }]} />
            <TimePills {...pills} horarios={data} style={styles.times} />
          </Box>
        ))}
    </ScrollView>
  );
}

const getStyles = () =>
  StyleSheet.create({
    content: { gap: 10, paddingHorizontal: 15, paddingTop: 8, paddingBottom: 30 },
    period: { flexDirection: 'row', alignItems: 'baseline' },
    title: { paddingRight: 8 },
    times: { flex: 1 },
  });
