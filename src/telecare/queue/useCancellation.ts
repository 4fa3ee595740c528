import { appointmentsChanged, toLabel } from '../../appointments';
import { isInQueue } from '../../calls/meeting';
import { fetchRecord } from '../../calls/record';
import { checkPA, clearPAData, getDataPA, getPacientePA } from '../../calls/slice';
import { showInTurn } from '../../core/alert';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { pause } from '../../core/helpers/pause';
import { BaseApi, judgeSending } from '../../core/http';
import { type Outcome, toFailure } from '../../core/navigation/outcome';
import { store, useSelector } from '../../core/store';
import type { ResponseApi, Talvez } from '../../core/types';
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

type Response = ResponseApi<{ data?: Talvez<Answer> }>;

/** A success without data proves nothing, so the server is asked whether the place is still there. */
async function verify(response: Response, idMeeting: string): Promise<Response> {
  if (!response.status || response.data.data?.cancelado) return response;
  const { response: asked, record } = await fetchRecord(idMeeting);
  if (!asked.status) return { ...response, status: false, delivery: 'lost' };
  return { ...response, status: !record, data: { data: { cancelado: !record } } };
}

async function giveUp(idSenha: string) {
  const { idMeeting } = getDataPA(store.getState());
  await pause(SEND_DELAY_MS);
  const api = new BaseApi(EnumFuncionalidade.MinhasConsultas);
  const route = { urlBase: 'cancelarConsultaPA', path: '' };
  return verify(judgeSending(await api.doRequest(route, {}, { idSenha }), 'cancelado'), idMeeting);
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
    const done = { title: 'Consulta cancelada', message: mensagem };
    return {
      done,
      result: () => void (openAppointments('SucessoCancelarConsulta', { mensagem }) || showInTurn({ ...done, about })),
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
