import { call, put, takeEvery } from 'redux-saga/effects';
import { BaseApi } from '../http/BaseApi';
import type { ConfiguracaoFuncionalidade, ResponseApi } from '../types';
import { type setConfigFuncionalidade, setConfigFuncionalidadeError, setConfigFuncionalidadeSuccess } from './slice';

/** Replaces what phones say by themselves, which is only "no-store". */
export const noCache = { 'Cache-Control': 'no-cache, no-store' };

/** Loads the configuration of a functionality. If that fails, the earlier configuration stays. */
export function* fetchConfigFuncionalidade(idFuncionalidade: string, timeout?: number) {
  const api = new BaseApi(idFuncionalidade, timeout);
  const response: ResponseApi<ConfiguracaoFuncionalidade> = yield call(api.getConfigFuncionalidadeDetalhe, noCache, {
    idFuncionalidade,
  });
  yield put(
    response.status
      ? setConfigFuncionalidadeSuccess(idFuncionalidade, response.data)
      : setConfigFuncionalidadeError(idFuncionalidade, response),
  );
}

export function* configFuncionalidadeSaga() {
  yield takeEvery('SET_CONFIG_FUNCIONALIDADE_SAGA', ({ payload }: ReturnType<typeof setConfigFuncionalidade>) =>
    fetchConfigFuncionalidade(payload.idFuncionalidade),
  );
}
