import { call, delay, put, select, takeLatest } from 'redux-saga/effects';
import { clearEsquemaCor } from '../colourScheme/slice';
import { clearConfig } from '../config/slice';
import { BaseApi } from '../http/BaseApi';
import { getLoadingUser, hasValidUser } from '../member/slice';
import type { RootState } from '../store';
import type { ResponseApi } from '../types';
import { fetchBundleConfiguracaoError, fetchBundleConfiguracaoSuccess, getBundleConfiguracao } from './slice';

const ATTEMPTS = 3;
const PAUSE = 1000;

/**
 * The operator to store. Whoever has logged in by now, or is about to, keeps theirs. Otherwise nothing that another one has
 * set up stays.
 */
function* choose(answer: string) {
  const state: RootState = yield select();
  const stored = getBundleConfiguracao(state);
  if (!stored || stored === answer) return answer;
  if (hasValidUser(state) || getLoadingUser(state)) return stored;
  yield put(clearConfig());
  yield put(clearEsquemaCor());
  return answer;
}

function* fetchBundle() {
  const stored: string | null = yield select(getBundleConfiguracao);
  // A stored operator only has to be confirmed, and the next start asks again.
  const attempts = stored ? 1 : ATTEMPTS;
  let message = 'Erro ao buscar a configuração';
  for (let attempt = 1; attempt <= attempts; attempt += 1) {
    if (attempt > 1) yield delay(PAUSE);
    const response: ResponseApi<{ bundleConfiguracao?: string }> = yield call(new BaseApi().getBundleConfiguracao);
    const bundle = response.status && response.data.bundleConfiguracao;
    // Some operators send an empty list for none. An empty text doesn't get here.
    if (typeof bundle === 'string') {
      yield put(fetchBundleConfiguracaoSuccess(yield* choose(bundle)));
      return;
    }
    message = response.message || message;
  }
  yield put(fetchBundleConfiguracaoError(message));
}

export function* bundleConfiguracaoSaga() {
  yield takeLatest('FETCH_BUNDLE_CONFIGURACAO', fetchBundle);
}
