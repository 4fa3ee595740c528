import { type ComponentProps, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type FlatList, type FlatListProps, StyleSheet } from 'react-native';
import type { Loading } from '../../core/hooks/useLoad';
import type { ResponseApi } from '../../core/types';
import { LoadingOpacity, LoadingScreen } from '../feedback/Veil';
import { renewOpcoes } from '../filters/history';
import type { FiltroComponent } from '../filters/records';
import { Frame } from '../frame';
import { DinamicHeader } from '../header/DinamicHeader';
import { Screen } from '../layout/Screen';
import { EmptyList, FlatListBase } from '../lists';
import { useStyles } from '../theme';

interface FilteredHistoryProps<Item> extends Pick<FlatListProps<Item>, 'renderItem' | 'keyExtractor'> {
  title: string;
  idFuncionalidade?: string;
  /** Creates the first filters, and the options of later ones. To reset them, change the component's `key`. */
  createFilters: () => FiltroComponent[];
  /** Returns the filtered records, or a server's failed response. If the same filters apply again, `renewed` are the records that they gave. */
  applyFilters: (filters: FiltroComponent[], renewed: Item[]) => Item[] | Promise<Item[] | ResponseApi>;
  /** Where the records come from. Once it has others, the filters apply again, while the member's place stays. */
  source: Loading<unknown>;
  empty?: ComponentProps<typeof EmptyList>;
}

const nothingFound = {
  titulo: 'Nenhum item encontrado',
  mensagem:
    'Não localizamos registros com os parametros informados. Por favor, verifique as opções de filtro disponíveis.',
};

/** A whole screen of records under a filter bar. */
export function FilteredHistory<Item>({
  title,
  idFuncionalidade,
  createFilters,
  applyFilters,
  source,
  empty = nothingFound,
  ...rows
}: FilteredHistoryProps<Item>) {
  const styles = useStyles(getStyles);
  const list = useRef<FlatList<Item>>(null);
  const [filters, setFilters] = useState(createFilters);
  const [shown, setShown] = useState<{ filters: FiltroComponent[]; records: Item[]; error?: ResponseApi }>();
  const isRenewal = shown?.filters === filters;
  const apply = useEffectEvent(async () => applyFilters(filters, isRenewal ? shown.records : []));
  const show = useEffectEvent((result: Item[] | ResponseApi) => {
    if (!isRenewal) list.current?.scrollToOffset({ offset: 0, animated: false });
    if (Array.isArray(result)) setShown({ filters, records: result });
    else if (!isRenewal) setShown({ filters, records: [], error: result });
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: other records are filtered too.
  useEffect(() => {
    let isNewest = true;
    void apply().then((result) => isNewest && show(result));
    return () => {
      isNewest = false;
    };
  }, [filters, source.data]);

  const applyAgain = () => setFilters([...filters]);
  const request = source.error ? source : { error: shown?.error, fetchData: applyAgain };

  return (
    <Screen>
      <DinamicHeader
        showLine
        title={title}
        idFuncionalidade={idFuncionalidade}
        filter={{ components: renewOpcoes(filters, createFilters()), callback: setFilters }}
      />
      <Frame
        request={{
          ...request,
          data: shown,
          loading: !shown || source.loading,
          isRenewing: source.isRenewing,
        }}
        skeleton={<LoadingScreen />}
      >
        {({ records }) => (
          <FlatListBase
            {...rows}
            ref={list}
            data={records}
            contentContainerStyle={styles.content}
            ListEmptyComponent={<EmptyList {...empty} />}
          />
        )}
      </Frame>
      <LoadingOpacity carregando={shown !== undefined && shown.filters !== filters} texto="Aplicando filtros..." />
    </Screen>
  );
}

const getStyles = () => StyleSheet.create({ content: { paddingHorizontal: 15, paddingTop: 20, paddingBottom: 30 } });
