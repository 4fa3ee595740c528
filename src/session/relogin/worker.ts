import { call, put, race, select, take } from 'redux-saga/effects';
import {
  getRotaObtemDadosRelogin,
  getRotaRelogin,
  getRotaSolicitaRelogin,
  getTempoLogRelogin,
} from '../../core/config';
import { reportCrash } from '../../core/crash';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { addDays, newDateTime } from '../../core/helpers/dates';
import { isEqual } from '../../core/helpers/keepEqual';
import { markStale } from '../../core/hooks/stale';
import { BaseApi, isDecided } from '../../core/http';
import { findBeneficiarios, hasBeneficiarios, isValidUserRelogin } from '../../core/member/lookups';
import {
  getBeneficiarios,
  getChaveUnica,
  getContratos,
  getDataUltimoRelogin,
  hasValidUser,
  setReloginSuccess,
  setSolicitaReloginSuccess,
} from '../../core/member/slice';
import type { DadosLogin } from '../../core/member/types';
import type { RootState } from '../../core/store';
import type { ResponseApi, Rota } from '../../core/types';
import { prefetchCards } from '../workflows/cards';
import { withoutCredentials } from '../workflows/credentials';
import { getParametrosRelogin } from './check';

/** After new data have arrived, they aren't fetched again for this time. */
const FRESH_MS = 30_000;

const createApi = () => new BaseApi(EnumFuncionalidade.Login);

interface Registro {
  subcategoria: string;
  rota: Rota | undefined;
  payload: object;
  response?: ResponseApi;
}

/** Sends a record of a call to the server's log, without waiting for the answer. */
function register(state: RootState, { subcategoria, rota, payload, response }: Registro) {
  const api = createApi();
  const { url, body, baseHeaders } = api.buildParams(rota, payload);
  const { Authorization, ...requestHeaders } = baseHeaders;
  const days = getTempoLogRelogin(state);
  void api.registerLog({
    headers: [
      { key: 'App', value: 'Relogin' },
      { key: 'Operação', value: subcategoria },
    ],
    categoria: 'Relogin',
    subcategoria,
    ttl: days === undefined ? null : addDays(newDateTime(), days),
    handlerPayload: false,
    payload: {
      requestUrl: url,
      requestBody: body,
      requestHeaders,
      response: withoutCredentials(response),
      parametrosApp: getParametrosRelogin(state),
    },
  });
}

/** Who is in which contract. Other fields may differ at each login, such as the signed address of a picture. */
const findFamily = (state: RootState) => [
  getContratos(state)?.map(({ numeroContrato }) => numeroContrato),
  getBeneficiarios(state)?.map(({ chaveUnica, dadosDoContrato }) => [chaveUnica, dadosDoContrato?.numeroContrato]),
];

/** What a server answers if the operator has misspelt the route. */
const misspelt = [400, 404, 405];

/** Asks the server for a relogin. The server does it later, and then announces new data. */
function* requestRelogin() {
  const state: RootState = yield select();
  const rota = getRotaSolicitaRelogin(state);
  const payload = { chaveUnica: getChaveUnica(state) };
  register(state, { subcategoria: 'Solicita relogin', rota, payload });
  const response: ResponseApi = yield call(createApi().doRequest, rota, {}, { rota: getRotaRelogin(state), payload });
  // Counts the requests until new data arrive, but only those whose answer says something about the session.
  if (isDecided(response) && !misspelt.includes(Number(response.statusCode))) yield put(setSolicitaReloginSuccess());
}

/** Fetches the new data of the member's login. */
function* fetchRelogin() {
  const state: RootState = yield select();
  const age = newDateTime() - (getDataUltimoRelogin(state) ?? 0);
  const isFresh = age >= 0 && age < FRESH_MS;
  if (isFresh || !hasValidUser(state)) return;
  const rota = getRotaObtemDadosRelogin(state);
  const response: ResponseApi<{ data?: DadosLogin }> = yield call(createApi().doRequest, rota);
  register(yield select(), { subcategoria: 'Obtém dados do relogin', rota, payload: {}, response });
  const dados = response.status ? response.data.data : undefined;
  if (!isValidUserRelogin(dados)) {
    // Until these data are fetched, each answer of the server announces them, also that to the log record above. So an
    // attempt without them counts too. Otherwise the next one would follow at once, and so on without end.
    yield put(setReloginSuccess());
    return;
  }
  const beneficiarios = findBeneficiarios(dados);
  if (hasBeneficiarios(beneficiarios)) yield* prefetchCards(beneficiarios);
  yield put(setReloginSuccess(dados));
  // Open lists were loaded for the earlier people and contracts.
  if (!isEqual(findFamily(state), findFamily(yield select()))) yield call(markStale);
}

const sessionEnds = ['LOGOUT', 'LOGOUT_SUCCESS', 'LOGIN_SUCCESS', 'magicLink/changeUser'];

/** Cancels the step when the session ends, so that its answer can't reach the next session. */
const untilSessionEnds = (step: () => Generator) =>
  function* () {
    try {
      yield race([call(step), take(sessionEnds)]);
    } catch (error) {
      reportCrash(error);
    }
  };

export const solicitaRelogin = untilSessionEnds(requestRelogin);
export const obtemDadosRelogin = untilSessionEnds(fetchRelogin);
