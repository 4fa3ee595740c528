import { EmptyList, ScreenFrame } from '../../../components';
import { EnumFuncionalidade } from '../../../core/functionalities/ids';
import { toNumber } from '../../../core/helpers/values';
import { useConfig, useFetchData } from '../../../core/hooks';
import type { Numerico, Talvez } from '../../../core/types';
import { useScrolledHeader } from '../../../ui/header';
import { useRefresh } from '../../../ui/hooks';
import { FlatListBase, FooterList, HeaderList, ItemLista } from '../../../ui/lists';

interface Parametros {
  quantidadeItensLista: Numerico;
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

/**
 * Copy this for the first screen of a functionality. On the local services' control page you can make its calls slow or
 * let them fail.
 */
export function ExampleScreen() {
  const config = useConfig<Parametros>(EnumFuncionalidade.Boleto, { fetchOnOpen: true, clearOnClose: true });
  const request = useFetchData({
    ...config.route('lista'),
    // Leave this line out in a feature. It is only here because the example uses a route that needs no login.
    rota: { urlBase: 'banners' },
    formatPayloadEntrada: toList,
  });
  const scrolled = useScrolledHeader(title);
  const { refreshControl } = useRefresh(request.refresh);

  return (
    <ScreenFrame config={config} request={request} scrolled={scrolled}>
      {(destaques) => (
        <FlatListBase
          {...scrolled.scrolling}
          refreshControl={refreshControl}
          data={destaques.slice(0, toNumber(config.parametrosFuncionalidade?.quantidadeItensLista, undefined))}
          renderItem={renderItem}
          ListHeaderComponent={<HeaderList nomeFuncionalidade={title} paddingHorizontal={15} />}
          ListEmptyComponent={<EmptyList titulo={config.textosFuncionalidade?.tituloVazio} />}
          ListFooterComponent={<FooterList />}
        />
      )}
    </ScreenFrame>
  );
}
