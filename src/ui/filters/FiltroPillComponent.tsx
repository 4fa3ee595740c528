import { StyleSheet, View } from 'react-native';
import { SvgIcon } from '../icons';
import { Sans } from '../text';
import { type ColourState, getColors, getCorPrimariaAplicacao, useStyles } from '../theme';
import { Pill } from './Pill';

interface FiltroPillProps {
  /** How many filters are in use. */
  filterNumber: string | number;
  action: () => void;
}

/** Opens the modal with all filters. */
export function FiltroPillComponent({ filterNumber, action }: FiltroPillProps) {
  const styles = useStyles(getStyles);
  const active = Number(filterNumber) > 0;
  return (
    <Pill title="Filtros" active={active} onPress={action}>
      {active ? (
        <View style={styles.circle}>
          <Sans font="SemiBold" allowFontScaling={false} style={styles.number}>
            {filterNumber}
          </Sans>
        </View>
      ) : (
        <SvgIcon name="keyboard_arrow_down" width={12} height={12} fill={styles.number.color} />
      )}
    </Pill>
  );
}

const getStyles = (state: ColourState) =>
  StyleSheet.create({
    circle: {
      minWidth: 16,
      height: 16,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 8,
      backgroundColor: getColors().branco,
    },
    number: { fontSize: 10, lineHeight: 16, color: getCorPrimariaAplicacao(state) },
  });
