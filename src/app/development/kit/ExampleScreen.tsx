import { EmptyList, ScreenFrame } from '../../../components';
import { EnumFuncionalidade } from '../../../core/functionalities/ids';
import { useAutoRefreshOnFocus, useConfig, useFetchData } from '../../../core/hooks';
import type { Talvez } from '../../../core/types';
import { useScrolledHeader } from '../../../ui/header';
import { useRefresh } from '../../../ui/hooks';
import { FlatListBase, FooterList, HeaderList, ItemLista } from '../../../ui/lists';

interface Parametros {
  quantidadeItensLista: number;
}

interface Destaque {
  id: number;
  titulo: string;
}

const title = 'Destaques';

const toList = (received: Talvez<{ id: number }[]>): Destaque[] =>
  (received ?? []).map(({ id }) => ({ id, titulo: `Destaque ${id}` }));

const renderItem = ({ item }: { item: Destaque }) => (
  <ItemLista item={item} itemKey={String(item.id)} tituloProp="titulo" />
);

/** A functionality's first screen, to copy. The services' control page makes its calls slow or broken. */
export function ExampleScreen() {
  const config = useConfig<Parametros>(EnumFuncionalidade.Boleto, { fetchOnOpen: true, clearOnClose: true });
  const request = useFetchData({
    ...config.route('lista'),
    // A feature leaves this line out. The example borrows a route that needs no login.
    rota: { urlBase: 'banners' },
    formatPayloadEntrada: toList,
  });
  const scrolled = useScrolledHeader(title);
  const { onRefresh, refreshControl } = useRefresh(request.refresh);
  useAutoRefreshOnFocus(onRefresh);

  return (
    <ScreenFrame config={config} request={request} scrolled={scrolled}>
      {(destaques) => (
        <FlatListBase
          {...scrolled.scrolling}
          refreshControl={refreshControl}
          data={destaques.slice(0, config.parametrosFuncionalidade?.quantidadeItensLista)}
          renderItem={renderItem}
          ListHeaderComponent={<HeaderList nomeFuncionalidade={title} paddingHorizontal={15} />}
          ListEmptyComponent={<EmptyList titulo={config.textosFuncionalidade?.tituloVazio} />}
          ListFooterComponent={<FooterList />}
        />
      )}
    </ScreenFrame>
  );
}
