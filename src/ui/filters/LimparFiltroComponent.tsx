import { StyleSheet, TouchableOpacity } from 'react-native';
import { Sans } from '../text';
import { type ColourState, getCorBotaoNegativo, useStyles } from '../theme';

interface LimparFiltroProps {
  /** How many filters are in use; without any there is nothing to clear. */
  filtrosAtivos?: string;
  action: () => void;
}

export function LimparFiltroComponent({ filtrosAtivos = '0', action }: LimparFiltroProps) {
  const styles = useStyles(getStyles);
  if (!(Number.parseInt(filtrosAtivos, 10) > 0)) return null;
  return (
    <TouchableOpacity accessibilityRole="button" hitSlop={10} onPress={() => action()} style={styles.button}>
      <Sans style={styles.text}>LIMPAR</Sans>
    </TouchableOpacity>
  );
}

const getStyles = (state: ColourState) =>
  StyleSheet.create({
    button: { minHeight: 30, justifyContent: 'center', paddingHorizontal: 4 },
    text: { fontSize: 12, color: getCorBotaoNegativo(state) },
  });
