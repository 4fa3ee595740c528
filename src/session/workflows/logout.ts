import { call, delay, fork, put, select } from 'redux-saga/effects';
import { clearForms } from '../../../quillary';
import { getRotaLogout } from '../../core/config';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { BaseApi } from '../../core/http';
import { type PedidoLogout, setLogoutError, setLogoutLoading } from '../../core/member/slice';
import type { Rota } from '../../core/types';
import { clearMember } from './clearMember';
import { withoutCredentials } from './credentials';
import { toFailedResponse } from './failure';

const PAUSE_MS = 1000;
/** The longest time that a logout waits for each server. */
const TIMEOUT_MS = 10_000;

/** Ignores a 401, which would otherwise start another logout. */
const createApi = () => new BaseApi(EnumFuncionalidade.Login, TIMEOUT_MS, false);

function* registerReason({ motivo = 'Logout', integracaoRequest, response = {}, data = {} }: PedidoLogout) {
  yield call(createApi().registerLog, {
    headers: [
      { key: 'App', value: motivo },
      { key: 'Operação', value: motivo },
    ],
    categoria: 'Logout',
    subcategoria: motivo,
    handlerPayload: false,
    rotaAnon: true,
    payload: {
      requestUrl: integracaoRequest?.url,
      requestBody: withoutCredentials(integracaoRequest?.data),
      response: withoutCredentials(response),
      data,
    },
  });
}

/** Resolves when no logout is running. */
let leaving: Promise<void> = Promise.resolve();
export const untilEverybodyLeft = () => leaving;

function* leave(pedido: PedidoLogout) {
  try {
    yield put(setLogoutLoading(true));
    yield call(clearForms);
    const rota: Rota | undefined = yield select(getRotaLogout);
    yield delay(PAUSE_MS);
    yield fork(registerReason, pedido);
    yield call(createApi().doRequest, rota);
    yield* clearMember(pedido.limpaBiometria);
  } catch (error) {
    yield put(setLogoutError(toFailedResponse(error).message));
    yield* clearMember();
  }
}

/** Tells the servers about the logout and its reason, and removes the member's data. Always ends the session. */
export function* logout(pedido: PedidoLogout) {
  const others = leaving;
  let hasLeft = () => {};
  leaving = new Promise<void>((resolve) => {
    hasLeft = resolve;
  }).then(() => others);
  try {
    yield* leave(pedido);
  } finally {
    hasLeft();
  }
}
