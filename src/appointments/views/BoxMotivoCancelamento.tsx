import { StyleSheet } from 'react-native';
import { SvgIcon } from '../../ui/icons';
import { type ColourState, getColors, getCorBotaoNegativo, useStyles } from '../../ui/theme';
import { Box, Line } from './Box';

export function BoxMotivoCancelamento({ motivo }: { motivo: string }) {
  const styles = useStyles(getStyles);
  return (
    <Box style={styles.box}>
      <SvgIcon name="info" fill={styles.text.color} />
      <Line style={styles.text} text={motivo} />
    </Box>
  );
}

const getStyles = (state: ColourState) =>
  StyleSheet.create({
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      marginTop: 15,
      backgroundColor: getCorBotaoNegativo(state),
    },
    text: { flex: 1, color: getColors().branco },
  });
