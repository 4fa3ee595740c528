import { StyleSheet, View } from 'react-native';
import { Box, Line } from '../../appointments';
import { dateToHour, EnumDateFormat, formatByFormato } from '../../core/helpers/dates';
import { SvgIcon, type SymbolName } from '../../ui/icons';
import { applyAlpha, type ColourState, getCorSecundariaAplicacao, useStyles } from '../../ui/theme';
import type { AgendaAPS } from './types';

export function BoxDataHora({ dataHora, dataTermino }: Pick<AgendaAPS, 'dataHora' | 'dataTermino'>) {
  const styles = useStyles(getStyles);
  if (!dataHora) return null;
  const end = dateToHour(dataTermino);
  return (
    <Box style={styles.box}>
      <Column
        icon="calendar_today"
        value={formatByFormato(dataHora, EnumDateFormat.dateShort)}
        note={formatByFormato(dataHora, EnumDateFormat.dayWeek)}
      />
      <Column icon="schedule" value={dateToHour(dataHora)} note={end && `até ${end}`} />
    </Box>
  );
}

function Column({ icon, value, note }: { icon: SymbolName; value: string; note: string }) {
  const styles = useStyles(getStyles);
  return (
    <View accessible style={styles.column}>
      <SvgIcon name={icon} width={30} height={30} fill={styles.icon.color} />
      <View style={styles.texts}>
        <Line strong style={styles.value} text={value} />
        <Line text={note} />
      </View>
    </View>
  );
}

const getStyles = (state: ColourState) =>
  StyleSheet.create({
    box: { flexDirection: 'row', marginTop: 20 },
    column: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
    icon: { color: applyAlpha(getCorSecundariaAplicacao(state), 50) },
    texts: { flex: 1 },
    value: { fontSize: 16 },
  });
