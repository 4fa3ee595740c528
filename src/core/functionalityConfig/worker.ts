import { call, put, takeEvery } from 'redux-saga/effects';
import { BaseApi } from '../http/BaseApi';
import type { ConfiguracaoFuncionalidade, ResponseApi } from '../types';
import { type setConfigFuncionalidade, setConfigFuncionalidadeError, setConfigFuncionalidadeSuccess } from './slice';

const noCache = { 'Cache-Control': 'no-cache' };

function* fetchConfigFuncionalidade({ payload: { idFuncionalidade } }: ReturnType<typeof setConfigFuncionalidade>) {
  const api = new BaseApi(idFuncionalidade);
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
  yield takeEvery('SET_CONFIG_FUNCIONALIDADE_SAGA', fetchConfigFuncionalidade);
}
