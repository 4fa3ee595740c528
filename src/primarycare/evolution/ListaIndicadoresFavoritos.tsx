import { DinamicHeader, EmptyList, ScreenFrame } from '../../components';
import { useAlert } from '../../core/alert';
import { asList } from '../../core/helpers/values';
import { useSelector } from '../../core/store';
import type { Talvez } from '../../core/types';
import { FlatListBase, ItemLista } from '../../ui/lists';
import { getTextos } from '../config';
import type { APSScreenProps } from '../routes';
import type { Codigo } from '../types';
import { useLoader } from '../useLoader';

interface IndicadorFavorito {
  codigo: Codigo;
  nome?: Talvez<string>;
  descricao?: Talvez<string>;
  idFormulario?: Talvez<string>;
}

export function ListaIndicadoresFavoritos({ navigation }: APSScreenProps<'ListaIndicadoresFavoritos'>) {
  const textos = useSelector(getTextos);
  const alert = useAlert();
  const request = useLoader('listaIndicadoresFavoritos', {
    select: (answer: Talvez<{ indicadores?: IndicadorFavorito[] }>) => asList(answer?.indicadores),
  });

  const open = ({ idFormulario, codigo }: IndicadorFavorito) => {
    if (idFormulario) return navigation.navigate('FormularioIndicador', { indicador: { idFormulario, codigo } });
    alert.show({
      title: 'Atenção',
      message: 'Não foi possível acessar o formulário de atualização do indicador, tente novamente mais tarde.',
    });
  };

  return (
    <ScreenFrame header={<DinamicHeader title={textos.tituloTelaIndicadores} showLine />} request={request}>
      <FlatListBase
        data={request.data}
        keyExtractor={({ codigo }) => String(codigo)}
        renderItem={({ item }) => (
          <ItemLista
            item={item}
            itemKey={String(item.codigo)}
            tituloProp="nome"
            subtituloProp="descricao"
            callbackDetalhe={() => open(item)}
          />
        )}
        ListEmptyComponent={
          <EmptyList titulo={textos.tituloVazioListaIndicadores} mensagem={textos.textoVazioListaIndicadores} />
        }
        contentContainerStyle={{ paddingVertical: 15 }}
      />
    </ScreenFrame>
  );
}
