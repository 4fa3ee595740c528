import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { BaseApi } from '../../../core/http';
import { updateNetInfo } from '../../../core/network/slice';
import { store, useSelector } from '../../../core/store';
import type { ResponseApi } from '../../../core/types';
import { Button } from '../../../ui/button';
import { EmptyList, setErrorComponent } from '../../../ui/feedback';
import { DinamicHeader, useScrolledHeader } from '../../../ui/header';
import { useRefresh } from '../../../ui/hooks';
import { FlatListBase, FooterList, HeaderList, ItemLista, ListComponentSkeleton } from '../../../ui/lists';
import { States } from './Choices';
import { nothing } from './samples';

const rows = Array.from({ length: 5000 }, (_, index) => ({
  id: String(index + 1),
  nome: `Consulta ${index + 1}`,
  data: 'Clínica Maré Mansa',
  valor: (index % 7) * 35.5,
}));

type Call = () => Promise<ResponseApi>;

/** A list as features write it: skeleton, failure with a way to try again, nothing found, rows. */
function List({ call, data }: { call: Call; data: typeof rows }) {
  const [response, setResponse] = useState<ResponseApi>();
  const load = async () => setResponse(await call());
  const reload = () => {
    setResponse(undefined);
    load();
  };
  const loadFirst = useEffectEvent(load);
  useEffect(() => void loadFirst(), []);
  const { refreshControl } = useRefresh(load);
  const { header, scrolling } = useScrolledHeader('Consultas', { subtitle: 'Últimos 12 meses' });

  if (!response) return <ListComponentSkeleton />;
  if (!response.status) return setErrorComponent({ ...response, callback: reload });
  return (
    <>
      <DinamicHeader {...header} />
      <FlatListBase
        {...scrolling}
        data={data}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <ItemLista
            item={item}
            itemKey={item.id}
            tituloProp="nome"
            subtituloProp="data"
            valueProp="valor"
            callbackDetalhe={nothing}
          />
        )}
        refreshControl={refreshControl}
        ListHeaderComponent={<HeaderList nomeFuncionalidade="Consultas" paddingHorizontal={15} />}
        ListEmptyComponent={<EmptyList />}
        ListFooterComponent={<FooterList />}
      />
    </>
  );
}

const succeed: Call = () => new BaseApi().getConfig();
const fail: Call = () => new BaseApi().doRequest({ urlBase: 'nenhuma' });

const connect = (isConnected: boolean) => void store.dispatch(updateNetInfo({ isConnected, type: 'wifi' }));

/** A list that fails without a connection, and loads again once there is one. */
function Disconnected() {
  const isConnected = useSelector(({ netInfo }) => netInfo.data.isConnected);
  const [ready, setReady] = useState(false);
  useEffect(() => {
    connect(false);
    setReady(true);
    return () => connect(true);
  }, []);
  return (
    <View style={{ flex: 1 }}>
      <Button variant="link" onPress={() => connect(!isConnected)}>
        {isConnected ? 'Tirar a conexão' : 'Devolver a conexão'}
      </Button>
      {ready && <List call={succeed} data={rows} />}
    </View>
  );
}

const states = {
  '5.000 linhas': () => <List call={succeed} data={rows} />,
  Falha: () => <List call={fail} data={rows} />,
  Vazia: () => <List call={succeed} data={[]} />,
  'Sem conexão': () => <Disconnected />,
};

export const Lists = () => <States states={states} />;
