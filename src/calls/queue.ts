import { call, put } from 'redux-saga/effects';
import { show } from '../core/alert';
import { EnumFuncionalidade } from '../core/functionalities/ids';
import { BaseApi } from '../core/http/BaseApi';
import { judgeSending } from '../core/http/response';
import { toFailure } from '../core/navigation/outcome';
import { store } from '../core/store';
import type { ResponseApi, Rota, Talvez } from '../core/types';
import { EnumTipoMeeting } from './meeting';
import { fetchRecord } from './record';
import { closeRoom } from './rooms';
import {
  type AtendimentoAtivo,
  checkPA,
  clearPAData,
  doubtPA,
  EnumOrigemAtendimento,
  getDataPA,
  getPedidosIncertos,
  getPositionPA,
  type LugarObtido,
  type PedidoPA,
  type ProntoAtendimento,
  setActivePA,
  setPAData,
  settlePA,
} from './slice';
import { attendanceCancelled } from './texts';

type Answer<Data> = ResponseApi<{ data?: Talvez<Data> }>;

const scheduled: unknown[] = [EnumTipoMeeting.consultaEletiva, EnumTipoMeeting.APS];

/**
 * Updates the place in the queue from the server's record of the meeting. Without a record, the place is gone. `then`
 * is the place as it was when the server was asked.
 */
function* notePlace(asked: string | null, then: ProntoAtendimento, record?: AtendimentoAtivo) {
  const { idMeeting, posicaoFila } = getDataPA(store.getState());
  // The place has changed since the question, so the answer is out of date.
  if (idMeeting !== then.idMeeting || posicaoFila !== then.posicaoFila) return;
  if (asked && idMeeting && asked !== String(idMeeting)) return;
  if (!record) yield put(clearPAData());
  else if (!scheduled.includes(record.tipoMeeting)) yield put(setActivePA(record));
}

const isSuccess = ({ status }: ResponseApi) => status;

/**
 * Asks the server about a meeting, or about the one for which the member waits. An answer is only used if `counts`
 * accepts it: normally an error says nothing about the place.
 */
export function* askForMeeting(idMeeting: string | null, counts = isSuccess) {
  const place = getDataPA(store.getState());
  const pedidos = getPedidosIncertos(store.getState());
  const { response, record }: Awaited<ReturnType<typeof fetchRecord>> = yield call(fetchRecord, idMeeting);
  if (!counts(response)) return { response };
  if (!idMeeting && response.status) yield put(settlePA(pedidos));
  yield* notePlace(idMeeting, place, record);
  if (!record && response.status && closeRoom(idMeeting)) show(attendanceCancelled);
  // This meeting is over, but a request without an answer may have brought another place.
  if (idMeeting && !record && pedidos.length > 0) yield put(checkPA());
  return { response, record };
}

const WHEN_LOST =
  'Seu pedido pode ter sido registrado: antes de enviar de novo, confira se uma posição na fila aparece no fim da tela e, nos detalhes, para quem ela é.';

const toEntryFailure = (response: ResponseApi, message?: string) => ({
  ...toFailure(response, message),
  whenLost: WHEN_LOST,
});

/**
 * If the same request may have been recorded earlier, asks the server, so that nobody gets two places. Gives nothing if the
 * new one may go out, and else how it has ended. A request of which the server doesn't say what has become is then no longer
 * in doubt, so that it holds back the new one only once.
 */
function* checkEarlier({ paciente, origem }: PedidoPA) {
  const pedidos = getPedidosIncertos(store.getState());
  const earlier = pedidos.filter((other) => other.paciente === paciente && other.origem === origem);
  if (earlier.length === 0) return undefined;
  const { response } = yield* askForMeeting(null);
  if (response.delivery === 'notSent') return { failure: toEntryFailure(response) };
  if (response.status && getPositionPA(store.getState()) === 0) return undefined;
  // Another request without an answer may have brought the place.
  if (response.status && earlier.length === pedidos.length) return { failure: undefined };
  yield put(settlePA(earlier));
  return { failure: toEntryFailure(response, WHEN_LOST) };
}

/**
 * After a success. If the answer lacks the meeting or the position, the server is asked for the place, and what it has
 * counts. Gives the failure, if there is one.
 */
function* notePlaceOf(pedido: PedidoPA, place: Talvez<LugarObtido>) {
  if (place?.meeting?.idMeeting && place.posicaoFila) return void (yield put(setPAData(place)));
  const { response, record } = yield* askForMeeting(null);
  if (record && place) yield put(setPAData({ ...place, posicaoFila: undefined }));
  if (record && getPositionPA(store.getState()) !== 0) return undefined;
  // The place is there, but nothing is known of it yet.
  yield put(doubtPA(pedido));
  yield put(checkPA());
  return toEntryFailure({ ...response, delivery: 'lost' });
}

const functionalities: Record<PedidoPA['origem'], string> = {
  [EnumOrigemAtendimento.PRONTO_ATENDIMENTO]: EnumFuncionalidade.MinhasConsultas,
  [EnumOrigemAtendimento.CABINE_ATENDIMENTO]: EnumFuncionalidade.CabineAtendimento,
};

/** Asks for a place in the queue. Gives the failure, if there is one. */
export function* enterQueue(pedido: PedidoPA, { rota, body }: { rota?: Rota; body: object }) {
  const earlier = yield* checkEarlier(pedido);
  if (earlier) return earlier.failure;

  yield put(doubtPA(pedido));
  const answer: Answer<LugarObtido> = yield call(new BaseApi(functionalities[pedido.origem]).doRequest, rota, {}, body);
  const response = judgeSending(answer);
  // Dispatched again, because a question that was answered meanwhile may have come too early for this request.
  yield put(response.delivery === 'lost' ? doubtPA(pedido) : settlePA([pedido]));
  if (response.status) return yield* notePlaceOf(pedido, response.data.data);
  if (response.delivery !== 'notSent') yield put(checkPA());
  return toEntryFailure(response);
}
