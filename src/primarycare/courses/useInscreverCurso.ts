import { useAlert } from '../../core/alert';
import { pause } from '../../core/helpers/pause';
import { useIsMounted, useSingleRun } from '../../ui/hooks';
import { type AtendimentoParams, useAPSNavigation } from '../routes';
import { post } from '../send';
import type { Codigo } from '../types';

interface Inscricao extends AtendimentoParams {
  idCurso?: Codigo;
  idTurma: Codigo;
}

/** Lets the question fade before something else opens. */
const PAUSE_MS = 800;

/** Asks, enrols the chosen person in a class, and tells how it went. `loading` lasts through the pause. */
export function useInscreverCurso({ pauseOnSuccess = false } = {}) {
  const navigation = useAPSNavigation();
  const isMounted = useIsMounted();
  const { show } = useAlert();

  const { running, run } = useSingleRun(async (inscricao: Inscricao) => {
    const { idAtividade, idAtendimento, idTipoAtendimento, idCurso, idTurma } = inscricao;
    const { data, error } = await post<{ mensagem?: string; protocolo?: Codigo }>('inscricaoTurmaCurso', {
      idAtividade: idAtividade ?? undefined,
      idAtendimento: idAtendimento ?? undefined,
      idTipoAtendimento: idTipoAtendimento ?? undefined,
      idCurso,
      idTurma,
    });
    if (error || pauseOnSuccess) await pause(PAUSE_MS);
    if (error) return show({ title: 'Atenção', message: error.message, buttons: [{ text: 'Ok' }] });
    const result = { titulo: 'Sucesso', mensagem: data?.mensagem, protocolo: data?.protocolo };
    if (isMounted()) navigation.navigate('SucessoInscricaoCurso', { data: result });
    else show({ title: result.titulo, message: result.mensagem ?? '' });
  });

  const inscreverCurso = (inscricao: Inscricao) =>
    show({
      title: 'Atenção',
      message: 'Deseja inscrever-se no curso?',
      buttons: [
        { text: 'CANCELAR', style: 'secundarioBorda' },
        { text: 'CONFIRMAR', onPress: () => void run(inscricao) },
      ],
    });
  return { loading: running, inscreverCurso };
}
