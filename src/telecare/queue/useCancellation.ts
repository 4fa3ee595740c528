import { appointmentsChanged, toLabel } from '../../appointments';
import { isInQueue } from '../../calls/meeting';
import { checkPA, clearPAData, getPacientePA } from '../../calls/slice';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { pause } from '../../core/helpers/pause';
import { BaseApi, judgeSending } from '../../core/http';
import { type Outcome, toFailure } from '../../core/navigation/outcome';
import { store, useSelector } from '../../core/store';
import type { Talvez } from '../../core/types';
import { useQuestion, useSending } from '../../ui/hooks';
import { useOpenAppointments } from './useOpenAppointments';

/** Time for the question's alert to close, before another alert can open. */
const SEND_DELAY_MS = 500;

const WHEN_LOST =
  'O cancelamento pode ter sido registrado: confira se você ainda está na fila antes de enviar de novo.';

interface Answer {
  cancelado?: boolean;
  mensagem?: string;
}

async function giveUp(idSenha: string) {
  await pause(SEND_DELAY_MS);
  const api = new BaseApi(EnumFuncionalidade.MinhasConsultas);
  const route = { urlBase: 'cancelarConsultaPA', path: '' };
  return judgeSending(await api.doRequest<{ data?: Talvez<Answer> }>(route, {}, { idSenha }), 'cancelado');
}

/** Asks the member whether to give up the place in the queue, and then cancels it. The caller must show `loading`. */
export function useCancellation(idSenha: string) {
  const openAppointments = useOpenAppointments();
  const about = toLabel(useSelector(getPacientePA)?.nome);
  const show = useQuestion();

  const { sending, send } = useSending(async (): Promise<Outcome> => {
    const response = await giveUp(idSenha);
    const { cancelado, mensagem } = (response.status && response.data.data) || {};
    if (!cancelado) {
      store.dispatch(checkPA());
      // Unless it is certain that the place still exists, the summary closes. The queue below then shows whether it
      // does.
      const isSure = response.delivery !== 'lost' && isInQueue(store.getState());
      return { ...toFailure(response), about, whenLost: WHEN_LOST, closes: isSure ? undefined : 'screen' };
    }
    store.dispatch(clearPAData());
    return {
      done: { title: 'Consulta cancelada', message: mensagem },
      result: () => openAppointments('SucessoCancelarConsulta', { mensagem }),
      about,
      changes: appointmentsChanged.changes,
      outdated: [...appointmentsChanged.outdated, 'FinalizaAgendamentoProntoAtendimento'],
    };
  });

  const ask = () =>
    show({
      title: 'Cancelar consulta',
      message: 'Tem certeza que deseja cancelar a consulta? Isto não poderá ser desfeito.',
      about,
      buttons: [
        { text: 'AINDA NÃO', style: 'link' },
        { text: 'CANCELAR', style: 'negativo', onPress: () => void send() },
      ],
    });
  return { loading: sending, ask };
}
