import { CommonActions, type NavigationState, StackActions } from '@react-navigation/native';
import { call, put, race, take, takeLatest } from 'redux-saga/effects';
import { setPAData } from '../../calls/slice';
import { showAlert } from '../../core/alert/slice';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { BaseApi } from '../../core/http/BaseApi';
import { mensagensPadrao } from '../../core/messages';
import { dispatch, getRootState, navigate } from '../../core/navigation/service';
import type { ResponseApi, Rota, Talvez } from '../../core/types';
import { enumIDTipoConsulta } from '../types';
import {
  type fetchProfissionaisAgendas,
  fetchProfissionaisAgendasFailure,
  fetchProfissionaisAgendasSuccess,
  type gravarNovaConsulta,
  gravarNovaConsultaFailure,
  type gravarNovaConsultaProntoAtendimento,
  gravarNovaConsultaSuccess,
  iniciaFluxoAlterarResponsavelAtendimento,
} from './actions';
import type { ConsultaGravada, DiaAgenda } from './types';

type Answer<Data> = ResponseApi<{ data?: Talvez<Data> }>;

const request = ({ rota, body }: { rota?: Rota; body: object }) =>
  call(new BaseApi(EnumFuncionalidade.MinhasConsultas).doRequest, rota, {}, body);

function* fail(message: string) {
  yield put(showAlert({ title: 'Atenção', message }));
  yield put(gravarNovaConsultaFailure(message));
}

type Navigator = Pick<Partial<NavigationState>, 'key' | 'index' | 'routeNames'> & {
  routes: readonly { state?: Navigator }[];
};

/** The focused navigator and those around it, innermost first. The member may be in another tab when the answer comes. */
const focusedNavigators = (state: Navigator | undefined): Navigator[] =>
  state ? [...focusedNavigators(state.routes[state.index ?? 0]?.state), state] : [];

const targetOf = (navigators: Navigator[], name: string) =>
  navigators.find(({ routeNames }) => routeNames?.includes(name))?.key;

/** No way back leads to the steps. A route that the booking stack lacks takes the place of that whole stack. */
function replaceSteps(navigators: Navigator[], name: string) {
  dispatch({ ...StackActions.popToTop(), target: navigators[0]?.key });
  dispatch({ ...StackActions.replace(name), target: targetOf(navigators, name) });
}

function* record({ payload }: ReturnType<typeof gravarNovaConsulta>) {
  const navigators = focusedNavigators(getRootState());
  const response: Answer<ConsultaGravada> = yield request(payload);
  if (!response.status) return yield* fail(response.message);
  const recorded = response.data.data ?? {};
  yield put(gravarNovaConsultaSuccess(recorded));

  if (payload.fluxoAlteracaoResponsavel && recorded.agenda) {
    yield put(
      iniciaFluxoAlterarResponsavelAtendimento({
        paciente: payload.body.paciente,
        agenda: recorded.agenda,
        idMeeting: recorded.meeting?.idMeeting,
        telaFinalizacaoAlteracaoResponsavel: 'FinalizaAgendamentoTeleconsulta',
      }),
    );
    return replaceSteps(navigators, 'IntroSelecaoResponsavel');
  }
  const inPerson = payload.body.tipoAgenda === enumIDTipoConsulta['Consulta presencial'];
  replaceSteps(navigators, inPerson ? 'FinalizaAgendamentoPresencial' : 'FinalizaAgendamentoTeleconsulta');
}

function* enterQueue({ payload }: ReturnType<typeof gravarNovaConsultaProntoAtendimento>) {
  const target = targetOf(focusedNavigators(getRootState()), 'ListaConsultas');
  const response: Answer<Parameters<typeof setPAData>[0]> = yield request(payload);
  if (!response.status) return yield* fail(response.message);
  if (!response.data.data) return yield* fail(mensagensPadrao.mensagemErroApi);
  yield put(setPAData(response.data.data));
  yield put(gravarNovaConsultaSuccess({}));
  dispatch({ ...CommonActions.reset({ index: 0, routes: [{ name: 'ListaConsultas' }] }), target });
  navigate('FilaEspera');
}

function* searchByName({ payload }: ReturnType<typeof fetchProfissionaisAgendas>) {
  const target = targetOf(focusedNavigators(getRootState()), 'ListaProfissionais');
  const response: Answer<{ profissionaisAgendas?: Talvez<DiaAgenda[]> }> = yield request(payload);
  if (!response.status) return void (yield put(fetchProfissionaisAgendasFailure(response.message)));
  yield put(fetchProfissionaisAgendasSuccess(response.data.data?.profissionaisAgendas ?? []));
  dispatch({ ...StackActions.push('ListaProfissionais', { profissionaisAgendasPrecarregados: true }), target });
}

/** An answer that comes after the logout is not the next member's. Other actions may end the task too. */
const untilLogout = <Action>(task: (action: Action) => Generator, ...endings: string[]) =>
  function* (action: Action) {
    yield race([call(task, action), take(['LOGOUT_SUCCESS', ...endings])]);
  };

export function* minhasConsultasSaga() {
  yield takeLatest('MINHAS_CONSULTAS:GRAVAR_NOVA_CONSULTA', untilLogout(record));
  yield takeLatest('MINHAS_CONSULTAS:GRAVAR_NOVA_CONSULTA_PRONTO_ATENDIMENTO', untilLogout(enterQueue));
  yield takeLatest(
    'MINHAS_CONSULTAS:FETCH_PROFISSIONAIS_AGENDAS',
    untilLogout(searchByName, 'MINHAS_CONSULTAS:CLEAN_PROFISSIONAIS_AGENDAS'),
  );
}
