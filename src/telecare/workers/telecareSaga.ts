import { call, put, takeLatest } from 'redux-saga/effects';
import { EnumStatusMeeting, EnumTipoMeeting } from '../../calls/meeting';
import {
  type AgendaTelecare,
  type AtendimentoAtivo,
  clearMeetingAtiva,
  clearPAData,
  fetchAgendaError,
  fetchAgendaSuccess,
  type getActivePA,
  type fetchAgenda as requestAgenda,
  setActivePA,
} from '../../calls/slice';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { BaseApi } from '../../core/http/BaseApi';
import { whenMemberIsIn } from '../../core/navigation/memberIn';
import { isCallOpen } from '../../core/navigation/roots';
import { handleNavigation } from '../../core/navigation/service';
import { endedBy } from '../../core/store/endedBy';
import type { ConfiguracaoFuncionalidade, ResponseApi, Talvez } from '../../core/types';
import { network } from '../../platform/network';

type Answer<Data> = ResponseApi<{ data?: Talvez<Data> }>;

const idFuncionalidade = EnumFuncionalidade.MinhasConsultas;
const api = () => new BaseApi(idFuncionalidade);

/** At the start the state says "connected" until its first event, so the network itself is asked. */
async function wasOffline({ status, internetConnection }: ResponseApi) {
  if (status) return false;
  if (!internetConnection) return true;
  return (await network.fetch().catch(() => undefined))?.isConnected === false;
}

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
  const headers = payload ? { id_meeting: payload } : {};
  const response: Answer<AtendimentoAtivo> = yield call(
    api().doRequest,
    { urlBase: 'atendimentoAtivo', path: '' },
    headers,
  );
  const record = response.status ? response.data.data : undefined;
  if (record?.customData) {
    yield put(setActivePA(record));
    if (record.status === EnumStatusMeeting.emAtendimento) yield* reopen(record);
    return;
  }
  const isOffline: boolean = yield call(wasOffline, response);
  if (isOffline) return;
  yield put(clearPAData());
  yield put(clearMeetingAtiva());
}

const getConfigMinhasConsultas = () =>
  api().getConfigFuncionalidadeDetalhe({ 'Cache-Control': 'no-cache' }, { idFuncionalidade });

function* fetchAgenda({ payload: idAgenda }: ReturnType<typeof requestAgenda>) {
  const config: ResponseApi<ConfiguracaoFuncionalidade> = yield call(getConfigMinhasConsultas);
  if (!config.status) return void (yield put(fetchAgendaError(config)));
  const response: Answer<AgendaTelecare> = yield call(
    api().doRequest,
    config.data.rotas?.detalheConsulta,
    {},
    { idAgenda },
  );
  const agenda = response.status ? response.data.data : undefined;
  yield put(agenda?.paciente ? fetchAgendaSuccess(agenda) : fetchAgendaError(response));
}

/** An answer that comes after the logout is not the next member's. */
const logout = ['TELECARE:CLEAR_ALL', 'LOGOUT_SUCCESS'];

export function* telecareSaga() {
  yield takeLatest('TELECARE:GET_ACTIVE_PA', endedBy(logout, getAtendimentoAtivo));
  yield takeLatest('TELECARE:FETCH_AGENDA', endedBy(logout, fetchAgenda));
}
