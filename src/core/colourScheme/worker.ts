import { call, put, takeLatest } from 'redux-saga/effects';
import { cacheImages, EnumCacheImagePrioridade } from '../config/imageCache';
import { BaseApi } from '../http/BaseApi';
import type { ResponseApi } from '../types';
import { completeScheme, hasWrongColour } from './colours';
import {
  type EsquemaCor,
  type PedidoEsquemaCor,
  setEsquemaCorFailure,
  type setEsquemaCorRequest,
  setEsquemaCorSuccess,
} from './slice';

/** Loads the logos before the first screen needs them. */
function preloadLogos({ imagensMobile }: EsquemaCor) {
  const logos = [imagensMobile?.logoClienteMobile, imagensMobile?.logoLoginMobile, imagensMobile?.logoWelcomeMobile];
  const imagens = logos.flatMap((uri) => (uri ? [{ uri }] : []));
  if (imagens.length > 0) cacheImages(imagens, EnumCacheImagePrioridade.alta);
}

const standard: PedidoEsquemaCor = { esquemaCor: '' };

function* fetchEsquemaCor(pedido: PedidoEsquemaCor) {
  const response: ResponseApi<EsquemaCor> = yield call(new BaseApi().getEsquemaCor, pedido);
  if (!response.status) return response;
  let own: ResponseApi<EsquemaCor> | undefined;
  if (pedido.esquemaCor && hasWrongColour(response.data)) own = yield call(new BaseApi().getEsquemaCor, standard);
  const scheme = completeScheme(response.data, own?.status ? own.data : undefined);
  yield call(preloadLogos, scheme);
  yield put(setEsquemaCorSuccess(scheme));
  return response;
}

/** Loads the operator's own scheme. If that fails, the stored one stays. */
export function* setEsquemaCorDefaultSaga() {
  const response = yield* fetchEsquemaCor(standard);
  if (!response.status) yield put(setEsquemaCorFailure(response));
}

/** Loads a member's scheme, or the operator's if that fails. */
export function* requestEsquemaCor({ payload }: { payload: PedidoEsquemaCor }) {
  const response = yield* fetchEsquemaCor(payload);
  if (!response.status) yield* setEsquemaCorDefaultSaga();
}

export function* esquemaCorSaga() {
  yield takeLatest<ReturnType<typeof setEsquemaCorRequest>>('SET_ESQUEMA_COR_REQUEST', requestEsquemaCor);
  yield takeLatest('SET_ESQUEMA_COR_DEFAULT', setEsquemaCorDefaultSaga);
}
