import { StyleSheet, TouchableOpacity } from 'react-native';
import { SvgIcon } from '../icons/SvgIcon';
import { Sans } from '../text';
import { type ColourState, getCorPrimariaAplicacao, useStyles } from '../theme';

const hitSlop = { top: 8, bottom: 8 };

/** A small pill that opens the whole history. */
export function HistoricoFooter({ title, onPress }: { title: string; onPress: () => void }) {
  const styles = useStyles(getStyles);
  return (
    <TouchableOpacity accessibilityRole="button" hitSlop={hitSlop} onPress={() => onPress()} style={styles.pill}>
      <Sans style={styles.title}>{title}</Sans>
      <SvgIcon name="chevron_right" width={12} height={12} fill={styles.title.color} />
    </TouchableOpacity>
  );
}

const getStyles = (state: ColourState) => {
  const color = getCorPrimariaAplicacao(state);
  return StyleSheet.create({
    // Minimums, so that a larger system text size still fits.
    pill: {
      minWidth: 105,
      minHeight: 28,
      alignSelf: 'flex-start',
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      marginVertical: 10,
      paddingHorizontal: 8,
      borderWidth: 1,
      borderRadius: 14,
      borderColor: color,
    },
    title: { fontSize: 12, color },
  });
};
