import { call, delay, put, takeEvery, takeLatest } from 'redux-saga/effects';
import { forgetLeftCall } from '../calls/liveCalls';
import { EnumStatusMeeting, EnumTipoMeeting } from '../calls/meeting';
import { askForMeeting } from '../calls/queue';
import {
  type AgendaTelecare,
  type AtendimentoAtivo,
  checkPA,
  clearMeetingAtiva,
  fetchAgendaError,
  fetchAgendaSuccess,
  type getActivePA,
  getDataPA,
  type fetchAgenda as requestAgenda,
  type setTelecarePermission,
} from '../calls/slice';
import { EnumFuncionalidade } from '../core/functionalities/ids';
import { noCache } from '../core/functionalityConfig/worker';
import { BaseApi } from '../core/http/BaseApi';
import { isDecided, isUnavailable } from '../core/http/response';
import { whenMemberIsIn } from '../core/navigation/memberIn';
import { isCallOpen } from '../core/navigation/roots';
import { handleNavigation } from '../core/navigation/service';
import { store } from '../core/store';
import { endedBy } from '../core/store/endedBy';
import type { ConfiguracaoFuncionalidade, ResponseApi, Talvez } from '../core/types';
import { EnumCameraStatus } from '../platform/camera/status';
import { forgetTools } from './call/video/useTools';

const idFuncionalidade = EnumFuncionalidade.MinhasConsultas;
const api = () => new BaseApi(idFuncionalidade);

function* untilMemberIsIn() {
  let stop = () => {};
  try {
    yield new Promise<void>((resolve) => {
      stop = whenMemberIsIn(resolve);
    });
  } finally {
    stop();
  }
}

function* reopen({ tipoMeeting, customData: { idAgenda } }: AtendimentoAtivo) {
  yield* untilMemberIsIn();
  if (isCallOpen()) return;
  if (tipoMeeting === EnumTipoMeeting.prontoAtendimento) yield handleNavigation('FilaEspera');
  if (tipoMeeting === EnumTipoMeeting.consultaEletiva)
    yield handleNavigation('MinhasConsultas', { screen: 'Detalhe_53', pop: true, params: { idAgenda } });
}

function* getAtendimentoAtivo({ payload }: ReturnType<typeof getActivePA>) {
  // At a start a refusal too means that there is no place.
  const { response, record } = yield* askForMeeting(payload, isDecided);
  if (!isDecided(response)) yield put(checkPA());
  else if (!record) {
    yield put(clearMeetingAtiva(payload ?? undefined));
    if (!payload || !response.status) return;
    forgetTools(payload);
    yield call(forgetLeftCall, payload);
  } else if (record.status === EnumStatusMeeting.emAtendimento) yield* reopen(record);
}

/** Time for a message from the queue's room, which also says why a place is gone. */
const PAUSE_MS = 3000;
const LONGEST_PAUSE_MS = 60_000;

/** Asks whether the place in the queue still exists. */
function* checkPlace({ payload: { once } }: ReturnType<typeof checkPA>) {
  let response: ResponseApi | undefined;
  for (let pause = PAUSE_MS; !response || isUnavailable(response); pause = Math.min(2 * pause, LONGEST_PAUSE_MS)) {
    yield delay(pause);
    ({ response } = yield* askForMeeting(getDataPA(store.getState()).idMeeting));
    if (once) return;
  }
}

const getConfigMinhasConsultas = () => api().getConfigFuncionalidadeDetalhe(noCache, { idFuncionalidade });

function* fetchAgenda({ payload: idAgenda }: ReturnType<typeof requestAgenda>) {
  const config: ResponseApi<ConfiguracaoFuncionalidade> = yield call(getConfigMinhasConsultas);
  if (!config.status) return void (yield put(fetchAgendaError(config)));
  const response: ResponseApi<{ data?: Talvez<AgendaTelecare> }> = yield call(
    api().load,
    config.data.rotas?.detalheConsulta,
    {},
    { idAgenda },
  );
  const agenda = response.status ? response.data.data : undefined;
  yield put(agenda?.paciente ? fetchAgendaSuccess(agenda) : fetchAgendaError(response));
}

/** Cancels running requests, so that a late answer doesn't reach the next member. */
const logout = ['TELECARE:CLEAR_ALL', 'LOGOUT_SUCCESS'];

export function* telecareSaga() {
  // `takeEvery`, because a start asks about two meetings.
  yield takeEvery('TELECARE:GET_ACTIVE_PA', endedBy(logout, getAtendimentoAtivo));
  yield takeLatest('TELECARE:CHECK_PA', endedBy(logout, checkPlace));
  yield takeLatest('TELECARE:FETCH_AGENDA', endedBy(logout, fetchAgenda));
}

/**
 * Reports the permissions in the action, not those in the state. One that is missing in the action counts as not
 * granted.
 */
function* setMeetingPermissions({ payload }: ReturnType<typeof setTelecarePermission>) {
  const microphone = payload.microphonePermission === EnumCameraStatus.granted;
  const camera = payload.cameraPermission === EnumCameraStatus.granted;
  if (!microphone && !camera) return;
  yield call(new BaseApi().doRequest, { urlBase: 'permissaoMeeting', path: '' }, {}, { microphone, camera });
}

export function* meetingSaga() {
  yield takeLatest('TELECARE:SET_PERMISSION', setMeetingPermissions);
}
