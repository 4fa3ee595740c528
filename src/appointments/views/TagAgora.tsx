import { StyleSheet } from 'react-native';
import { Sans } from '../../ui/text';
import { type ColourState, getColors, getCorBotaoNegativo, useStyles } from '../../ui/theme';

/** Marks a teleconsultation that is on. */
export function TagAgora() {
  const styles = useStyles(getStyles);
  return (
    <Sans font="SemiBold" style={styles.tag}>
      AGORA
    </Sans>
  );
}

const getStyles = (state: ColourState) =>
  StyleSheet.create({
    tag: {
      paddingHorizontal: 8,
      paddingVertical: 2,
      borderRadius: 9,
      overflow: 'hidden',
      fontSize: 10,
      color: getColors().branco,
      backgroundColor: getCorBotaoNegativo(state),
    },
  });
