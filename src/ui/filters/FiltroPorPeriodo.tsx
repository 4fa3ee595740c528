import { View } from 'react-native';
import { FilterTitle } from './FilterTitle';
import { FiltroPeriodo, type FiltroPeriodoProps } from './FiltroPeriodo';

interface FiltroPorPeriodoProps extends Pick<FiltroPeriodoProps, 'filtroAtivo' | 'onSelectDate'> {
  title?: string;
}

/** The strip of periods among the other filters. */
export const FiltroPorPeriodo = ({ title, ...strip }: FiltroPorPeriodoProps) => (
  <View>
    <FilterTitle title={title} style={{ paddingBottom: 0 }} />
    <FiltroPeriodo {...strip} />
  </View>
);
