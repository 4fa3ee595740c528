import { useIsFocused } from '@react-navigation/native';
import { memo, useEffect } from 'react';
import { DayStrip, getTextos, type ScrollCallendarProps, toOfferedDays } from '../../appointments';
import { EmptyList } from '../../components';
import { useSelector } from '../../core/store';
import { useCalendarDay } from './useCalendarDay';

export const stripStyle = { marginBottom: 10 };

export function SemHorarios() {
  const textos = useSelector(getTextos);
  return <EmptyList titulo={textos.tituloVazioHorarios} mensagem={textos.textoVazioHorarios} />;
}

/** The day strip with the month calendar behind "Ver mais". */
export const ScrollCallendar = memo(function ScrollCallendar(props: ScrollCallendarProps) {
  const { items = [], onSelected, dayToFocus, ...strip } = props;
  const days = items.map(({ data }) => data);
  const { dia, open, removeDia } = useCalendarDay();
  const isFocused = useIsFocused();

  // biome-ignore lint/correctness/useExhaustiveDependencies: each stored day is taken once.
  useEffect(() => {
    if (!isFocused || !dia) return;
    removeDia();
    if (days.includes(dia.dateString)) onSelected(dia.dateString);
  }, [isFocused, dia]);

  return (
    <DayStrip
      {...strip}
      days={days}
      selected={dayToFocus}
      onSelected={onSelected}
      onMore={() => open(toOfferedDays(days))}
    />
  );
});
