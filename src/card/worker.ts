import { call, put, takeLatest } from 'redux-saga/effects';
import { cacheImages, EnumCacheImagePrioridade } from '../core/config/imageCache';
import { EnumFuncionalidade } from '../core/functionalities/ids';
import { setConfigFuncionalidadeLoading } from '../core/functionalityConfig/slice';
import { fetchConfigFuncionalidade } from '../core/functionalityConfig/worker';
import { BaseApi } from '../core/http/BaseApi';
import type { ModeloCartaoVirtual } from '../core/member/cardModels';
import type { ResponseApi } from '../core/types';
import { fetchCartaoVirtualError, type fetchCartaoVirtualSaga, fetchCartaoVirtualSuccess } from './slice';

const idFuncionalidade = EnumFuncionalidade.CartaoVirtual;
const CONFIG_TIMEOUT_MS = 5000;

/** Loads the cards' pictures before a card is shown. */
function cacheImagesCarteririnha(modelos: ModeloCartaoVirtual[]) {
  const lados = modelos.flatMap((modelo) => [modelo.cartaoVirtual?.frente, modelo.cartaoVirtual?.verso]);
  const imagens = lados.flatMap((lado) => (lado?.background ? [{ uri: lado.background }] : []));
  cacheImages(imagens, EnumCacheImagePrioridade.alta);
}

/** Loads the card models with these ids. After a failure the earlier ones stay. */
export function* fetchCartaoVirtual({ payload }: { payload: { modelos: unknown[] } }) {
  const rota = { urlBase: 'obterModelosCartaoVirtual', path: '' };
  const api = new BaseApi(idFuncionalidade);
  const response: ResponseApi<ModeloCartaoVirtual[]> = yield call(api.doRequest, rota, {}, payload);
  if (response.status && Array.isArray(response.data)) {
    yield call(cacheImagesCarteririnha, response.data);
    yield put(fetchCartaoVirtualSuccess(response.data, payload.modelos));
  } else {
    yield put(fetchCartaoVirtualError(response));
  }
}

/** Loads how the card's screens are set up. */
export function* fetchConfigCartaoVirtual() {
  yield put(setConfigFuncionalidadeLoading(idFuncionalidade, true));
  yield* fetchConfigFuncionalidade(idFuncionalidade, CONFIG_TIMEOUT_MS);
}

export function* cartaoVirtualSaga() {
  yield takeLatest<ReturnType<typeof fetchCartaoVirtualSaga>>('CARTAO_VIRTUAL:FETCH_DATA_SAGA', fetchCartaoVirtual);
  yield takeLatest('CARTAO_VIRTUAL:FETCH_CONFIG', fetchConfigCartaoVirtual);
}
