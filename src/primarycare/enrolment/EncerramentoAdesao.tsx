import { useSelector } from '../../core/store';
import { SuccessPage } from '../../ui/feedback/SuccessPage';
import { getTextos } from '../config';
import type { APSScreenProps } from '../routes';
import { useOpenHome } from '../useOpenHome';

export function EncerramentoAdesao({ route }: APSScreenProps<'EncerramentoAdesao'>) {
  const textos = useSelector(getTextos);
  const openHome = useOpenHome();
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
