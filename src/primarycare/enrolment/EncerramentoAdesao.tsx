import { SucessoComponent } from '../../components';
import { useSelector } from '../../core/store';
import { Screen } from '../../ui/layout';
import { getTextos } from '../config';
import type { APSScreenProps } from '../routes';
import { useResultExit } from '../useResultExit';

export function EncerramentoAdesao({ route, navigation }: APSScreenProps<'EncerramentoAdesao'>) {
  const textos = useSelector(getTextos);
  const openHome = useResultExit(() => navigation.reset({ routes: [{ name: 'ListaAtividades' }] }));
  return (
    <Screen edges={['top', 'left', 'right']}>
      <SucessoComponent
        titulo={textos.tituloSucessoAdesao}
        mensagem={textos.textoSucessoAdesao}
        protocolo={route.params.data?.protocolo}
        textoBotao={textos.textoBotaoSucessoAdesao}
        callback={openHome}
      />
    </Screen>
  );
}
