import { StyleSheet, View } from 'react-native';
import { Sans } from '../text';
import { getColors, useStyles } from '../theme';
import { FiltroPeriodo, type FiltroPeriodoProps } from './FiltroPeriodo';

interface FiltroPorPeriodoProps extends Pick<FiltroPeriodoProps, 'filtroAtivo' | 'onSelectDate'> {
  title?: string;
}

/** The strip of periods among the other filters. */
export function FiltroPorPeriodo({ title, ...strip }: FiltroPorPeriodoProps) {
  const styles = useStyles(getStyles);
  return (
    <View>
      {Boolean(title) && (
        <Sans font="SemiBold" accessibilityRole="header" style={styles.title}>
          {title}
        </Sans>
      )}
      <FiltroPeriodo {...strip} />
    </View>
  );
}

const getStyles = () => StyleSheet.create({ title: { paddingTop: 12, fontSize: 16, color: getColors().preto00 } });
