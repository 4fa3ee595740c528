import { StyleSheet, TouchableOpacity } from 'react-native';
import { SvgIcon } from '../icons/SvgIcon';
import { type ColourState, getColors, getCorPrimariaAplicacao, setBoxShadowProps, useStyles } from '../theme';

const SIZE = 36;

/** Asks for a larger map. */
export function ExpandComponent({ action }: { action: () => void }) {
  const styles = useStyles(getStyles);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="Ampliar o mapa"
      hitSlop={(44 - SIZE) / 2}
      onPress={() => action()}
      style={styles.button}
    >
      <SvgIcon name="open_in_full" width={18} height={18} fill={styles.icon.color} />
    </TouchableOpacity>
  );
}

const getStyles = (state: ColourState) =>
  StyleSheet.create({
    button: {
      width: SIZE,
      height: SIZE,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: SIZE / 2,
      backgroundColor: getColors().branco,
      ...setBoxShadowProps(3),
    },
    icon: { color: getCorPrimariaAplicacao(state) },
  });
