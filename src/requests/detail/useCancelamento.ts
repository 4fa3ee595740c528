import { useAlert } from '../../core/alert';
import { getTextosAplicacao } from '../../core/config/selectors';
import { pause } from '../../core/helpers/pause';
import { BaseApi } from '../../core/http';
import { useStackNavigation } from '../../core/navigation/routes';
import { useSelector } from '../../core/store';
import { useIsMounted, useSingleRun } from '../../ui/hooks';
import { useLoadingOpacity } from '../../ui/overlays';

const FAILURE_DELAY = 800;

interface Cancelamento {
  idOcorrencia: string;
  idFuncionalidade: string;
  reload: () => unknown;
}

/** Gives the question that leads to a request's cancellation, by the status that the cancellation sets. */
export function useCancelamento({ idOcorrencia, idFuncionalidade, reload }: Cancelamento) {
  const navigation = useStackNavigation();
  const textos = useSelector(getTextosAplicacao);
  const { show } = useAlert();
  const { showLoading, hideLoading } = useLoadingOpacity();
  const isMounted = useIsMounted();

  const { run: cancel } = useSingleRun(async (idStatus: string | number) => {
    showLoading();
    const path = `/${encodeURIComponent(idOcorrencia)}/status/${encodeURIComponent(idStatus)}`;
    const response = await new BaseApi(idFuncionalidade).doRequest({ urlBase: 'ocorrencia', path, metodo: 'PUT' });
    if (!response.status) await pause(FAILURE_DELAY);
    hideLoading();
    if (!isMounted()) return;
    if (!response.status) return show({ title: 'Erro', message: response.message, buttons: [{ text: 'OK' }] });
    reload();
    navigation.navigate('SucessoCancelarSolicitacao', {
      titulo: textos?.tituloSucessoCancelarSolicitacao,
      mensagem: textos?.textoSucessoCancelarSolicitacao,
    });
  });

  return (idStatus: string | number) =>
    show({
      title: textos?.tituloAvisoCancelarSolicitacao,
      message: textos?.textoAvisoCancelarSolicitacao,
      buttons: [
        { text: 'AINDA NÃO', style: 'link' },
        {
          text: textos?.textoBotaoAvisoCancelarSolicitacao ?? '',
          style: 'negativo',
          // A notification may have opened another request under the question.
          onPress: () => isMounted() && cancel(idStatus),
        },
      ],
    });
}
