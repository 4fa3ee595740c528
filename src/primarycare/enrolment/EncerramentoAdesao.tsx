import { SucessoComponent } from '../../components';
import { useSelector } from '../../core/store';
import { imagensHelper } from '../../ui/feedback';
import { Screen } from '../../ui/layout';
import { getCorPrimariaAplicacao } from '../../ui/theme';
import { getTextos } from '../config';
import type { APSScreenProps } from '../routes';
import { useResultExit } from '../useResultExit';

export function EncerramentoAdesao({ route, navigation }: APSScreenProps<'EncerramentoAdesao'>) {
  const textos = useSelector(getTextos);
  const primary = useSelector(getCorPrimariaAplicacao);
  const openHome = useResultExit(() => navigation.reset({ routes: [{ name: 'ListaAtividades' }] }));
  return (
    <Screen edges={['top', 'left', 'right']}>
      <SucessoComponent
        imagem={<imagensHelper.img_helper_receipt width={220} height={150} fill={primary} />}
        titulo={textos.tituloSucessoAdesao}
        mensagem={textos.textoSucessoAdesao}
        protocolo={route.params.data?.protocolo}
        textoBotao={textos.textoBotaoSucessoAdesao}
        callback={openHome}
      />
    </Screen>
  );
}
