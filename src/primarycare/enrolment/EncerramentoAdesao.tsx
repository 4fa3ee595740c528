import { useResultExit } from '../../core/navigation/waysBack';
import { useSelector } from '../../core/store';
import { SuccessPage } from '../../ui/feedback/SuccessPage';
import { getTextos } from '../config';
import type { APSScreenProps } from '../routes';

export function EncerramentoAdesao({ route, navigation }: APSScreenProps<'EncerramentoAdesao'>) {
  const textos = useSelector(getTextos);
  const openHome = useResultExit(() => navigation.reset({ routes: [{ name: 'ListaAtividades' }] }));
  return (
    <SuccessPage
      symbol="receipt_long"
      badge="check_circle"
      titulo={textos.tituloSucessoAdesao}
      mensagem={textos.textoSucessoAdesao}
      protocolo={route.params.data?.protocolo}
      textoBotao={textos.textoBotaoSucessoAdesao}
      callback={openHome}
    />
  );
}
