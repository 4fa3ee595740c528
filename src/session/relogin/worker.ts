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
import { BaseApi } from '../../core/http';
import { findBeneficiarios, hasBeneficiarios, isValidUserRelogin } from '../../core/member/lookups';
import {
  getChaveUnica,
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

/** New data aren't fetched again within this time. */
const FRESH_MS = 30_000;

const createApi = () => new BaseApi(EnumFuncionalidade.Login);

interface Registro {
  subcategoria: string;
  rota: Rota | undefined;
  payload: object;
  response?: ResponseApi;
}

/** Tells the server's log about a call. Nobody waits for it. */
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
    ttl: typeof days === 'number' ? addDays(newDateTime(), days) : null,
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

/** Asks the server to log the member in again. The server does that later, and announces it. */
function* requestRelogin() {
  const state: RootState = yield select();
  const rota = getRotaSolicitaRelogin(state);
  const payload = { chaveUnica: getChaveUnica(state) };
  register(state, { subcategoria: 'Solicita relogin', rota, payload });
  const response: ResponseApi = yield call(createApi().doRequest, rota, {}, { rota: getRotaRelogin(state), payload });
  // Each answer counts, good or bad, until new data arrives. Silence says nothing about the session.
  if (response.delivery === 'answered') yield put(setSolicitaReloginSuccess());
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
  // The server has renewed the session before it offered new data, even if they got lost on the way.
  if (response.delivery === 'lost') yield put(setReloginSuccess());
  const dados = response.status ? response.data.data : undefined;
  if (!isValidUserRelogin(dados)) return;
  const beneficiarios = findBeneficiarios(dados);
  if (hasBeneficiarios(beneficiarios)) yield* prefetchCards(beneficiarios);
  yield put(setReloginSuccess(dados));
}

const sessionEnds = ['LOGOUT', 'LOGOUT_SUCCESS', 'LOGIN_SUCCESS', 'magicLink/changeUser'];

/** Stops the step when the session ends: its answer must not reach the next one. */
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
