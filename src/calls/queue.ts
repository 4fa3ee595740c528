import { call, put } from 'redux-saga/effects';
import { show } from '../core/alert';
import { EnumFuncionalidade } from '../core/functionalities/ids';
import { BaseApi } from '../core/http/BaseApi';
import { isUnanswered } from '../core/http/response';
import { toFailure } from '../core/navigation/outcome';
import { store } from '../core/store';
import type { ResponseApi, Rota, Talvez } from '../core/types';
import { EnumTipoMeeting } from './meeting';
import { closeRoom } from './rooms';
import {
  type AtendimentoAtivo,
  checkPA,
  clearPAData,
  getDataPA,
  getPositionPA,
  isLugarIncerto,
  type ProntoAtendimento,
  requestPA,
  setActivePA,
  setPAData,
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

const isAnswered = ({ delivery }: ResponseApi) => delivery === 'answered';

/**
 * Asks the server about a meeting, or about the one for which the member waits. An answer is only used if `counts`
 * accepts it.
 */
export function* askForMeeting(idMeeting: string | null, counts = isAnswered) {
  const place = getDataPA(store.getState());
  const response: Answer<AtendimentoAtivo> = yield call(
    new BaseApi(EnumFuncionalidade.MinhasConsultas).doRequest,
    { urlBase: 'atendimentoAtivo', path: '' },
    idMeeting ? { id_meeting: idMeeting } : {},
  );
  const data = response.status ? response.data.data : undefined;
  const record = data?.customData ? data : undefined;
  if (!counts(response)) return { response };
  yield* notePlace(idMeeting, place, record);
  if (!record && response.status && closeRoom(idMeeting)) show(attendanceCancelled);
  return { response, record };
}

const toEntryFailure = (response: ResponseApi) => ({
  ...toFailure(response),
  whenLost:
    'Seu pedido pode ter sido registrado: confira se a sua posição na fila aparece no fim da tela antes de enviar de novo.',
});

interface Pedido {
  rota?: Rota;
  body: object;
}

/**
 * Asks for a place in the queue. Gives the failure, if there is one. If it isn't known whether an earlier request
 * succeeded, checks that first, so that nobody gets two places.
 */
export function* enterQueue(idFuncionalidade: string, { rota, body }: Pedido) {
  if (isLugarIncerto(store.getState())) {
    const { response } = yield* askForMeeting(null);
    if (isUnanswered(response)) return toEntryFailure(response);
  }
  if (getPositionPA(store.getState())) return undefined;

  yield put(requestPA());
  const response: Answer<Parameters<typeof setPAData>[0]> = yield call(
    new BaseApi(idFuncionalidade).doRequest,
    rota,
    {},
    body,
  );
  if (response.status && response.data.data) {
    yield put(setPAData(response.data.data));
    return undefined;
  }
  yield put(response.delivery === 'notSent' ? clearPAData() : checkPA());
  return toEntryFailure(response);
}
