import { call, delay, put, takeLatest } from 'redux-saga/effects';
import { BaseApi } from '../http/BaseApi';
import type { ResponseApi } from '../types';
import { fetchBundleConfiguracaoError, fetchBundleConfiguracaoSuccess } from './slice';

const ATTEMPTS = 3;
const PAUSE = 1000;

function* fetchBundle() {
  let message = 'Erro ao buscar a configuração';
  for (let attempt = 1; attempt <= ATTEMPTS; attempt += 1) {
    if (attempt > 1) yield delay(PAUSE);
    const response: ResponseApi<{ bundleConfiguracao?: string }> = yield call(new BaseApi().getBundleConfiguracao);
    const bundle = response.status && response.data.bundleConfiguracao;
    if (bundle) {
      yield put(fetchBundleConfiguracaoSuccess(bundle));
      return;
    }
    message = response.message || message;
  }
  yield put(fetchBundleConfiguracaoError(message));
}

export function* bundleConfiguracaoSaga() {
  yield takeLatest('FETCH_BUNDLE_CONFIGURACAO', fetchBundle);
}
