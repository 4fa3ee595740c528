import { useCallback, useEffect, useEffectEvent, useMemo, useRef } from 'react';
import type { FlatList, ListViewToken } from 'react-native';
import { formatToApiDateFromDate } from '../../core/helpers/dates';
import { EmptyList } from '../feedback/EmptyList';
import { FlatListBase, FooterList } from '../lists';
import { windowHeight } from '../theme';
import { Month } from './Month';
import { findMonthIndex, findOffset, listMonths, type Mes } from './months';
import type { MarcasDias } from './period';
import type { CalendarListParams } from './useCalendar';

interface MonthListProps extends Omit<CalendarListParams, 'dataInicial' | 'dataFinal' | 'markedDatesCalendar'> {
  marcas: MarcasDias;
  /** Must stay the same function between drawings. Otherwise each press draws every day again. */
  onDayPress: (dia: string) => void;
}

/** Days are slow to draw, so the list draws only a few months outside the screen. */
const rendering = { initialNumToRender: 2, maxToRenderPerBatch: 2, windowSize: 5 };

const hasMarks = (marcas: MarcasDias, { key }: Mes) =>
  Object.keys(marcas).some((dia) => dia.startsWith(key.slice(0, 'yyyy-MM'.length)));

const SCROLL_DELAY_MS = 2000;

/** Runs `scroll` shortly after the list has opened. The returned function cancels it. */
function useOpeningScroll(scroll: () => void) {
  const run = useEffectEvent(scroll);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    timer.current = setTimeout(() => run(), SCROLL_DELAY_MS);
    return () => clearTimeout(timer.current);
  }, []);
  return useCallback(() => clearTimeout(timer.current), []);
}

/** The months to choose days from, one under the other. It opens at `current`, else at the current month. */
export function MonthList({
  marcas,
  onDayPress,
  current,
  maxMesesPassado = 24,
  maxMesesFuturo = 12,
  textoLoadingMeses = 'CARREGANDO...',
  ...days
}: MonthListProps) {
  const list = useRef<FlatList<Mes>>(null);
  const firstSeen = useRef<string>(undefined);
  const meses = useMemo(() => listMonths(maxMesesPassado, maxMesesFuturo), [maxMesesPassado, maxMesesFuturo]);

  const keepPlace = useOpeningScroll(() => {
    if (current || meses.length === 0) return;
    list.current?.scrollToOffset({ offset: Math.max(0, findOffset(meses, new Date()) - windowHeight / 2) });
  });

  const press = useCallback(
    ({ dateString }: { dateString: string }) => {
      keepPlace();
      onDayPress(dateString);
    },
    [keepPlace, onDayPress],
  );

  const onViewableItemsChanged = useCallback(
    ({ viewableItems }: { viewableItems: ListViewToken[] }) => {
      const first = viewableItems[0]?.key;
      firstSeen.current ??= first;
      if (first !== firstSeen.current) keepPlace();
    },
    [keepPlace],
  );

  return (
    <FlatListBase
      {...rendering}
      ref={list}
      data={meses}
      keyExtractor={({ key }) => key}
      getItemLayout={(_, index) => ({ ...meses[index], index })}
      initialScrollIndex={findMonthIndex(meses, current ?? formatToApiDateFromDate(new Date()))}
      onViewableItemsChanged={onViewableItemsChanged}
      removeClippedSubviews={false}
      ListEmptyComponent={<EmptyList />}
      ListFooterComponent={<FooterList />}
      renderItem={({ item }) => (
        <Month
          {...days}
          mes={item}
          textoLoading={textoLoadingMeses}
          markedDates={hasMarks(marcas, item) ? marcas : undefined}
          onDayPress={press}
        />
      )}
    />
  );
}
