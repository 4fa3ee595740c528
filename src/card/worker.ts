import { call, put } from 'redux-saga/effects';
import { cacheImages, EnumCacheImagePrioridade } from '../core/config/imageCache';
import { EnumFuncionalidade } from '../core/functionalities/ids';
import {
  setConfigFuncionalidadeError,
  setConfigFuncionalidadeLoading,
  setConfigFuncionalidadeSuccess,
} from '../core/functionalityConfig/slice';
import { BaseApi } from '../core/http/BaseApi';
import type { ConfiguracaoFuncionalidade, ResponseApi } from '../core/types';
import { fetchCartaoVirtualError, fetchCartaoVirtualSuccess, type ModeloCartaoVirtual } from './slice';

const idFuncionalidade = EnumFuncionalidade.CartaoVirtual;
const CONFIG_TIMEOUT_MS = 5000;

/** Has the cards' pictures on their way before a card is shown. */
function cacheBackgrounds(modelos: (ModeloCartaoVirtual | null)[]) {
  const lados = modelos.flatMap((modelo) => [modelo?.cartaoVirtual?.frente, modelo?.cartaoVirtual?.verso]);
  const imagens = lados.flatMap((lado) => (lado?.background ? [{ uri: lado.background }] : []));
  cacheImages(imagens, EnumCacheImagePrioridade.alta);
}

/** Loads the card models with these ids. A failure keeps the earlier ones and stops nobody. */
export function* fetchCartaoVirtual({ payload }: { payload: { modelos: unknown[] } }) {
  const rota = { urlBase: 'obterModelosCartaoVirtual', path: '' };
  const { modelos } = payload;
  const response: ResponseApi<ModeloCartaoVirtual[]> = yield call(
    new BaseApi(idFuncionalidade).doRequest,
    rota,
    {},
    { modelos },
  );
  if (response.status && Array.isArray(response.data)) {
    yield call(cacheBackgrounds, response.data);
    yield put(fetchCartaoVirtualSuccess(response.data));
  } else {
    yield put(fetchCartaoVirtualError(response));
  }
}

/** Loads how the card's screens are set up. A failure keeps the earlier configuration and stops nobody. */
export function* fetchConfigCartaoVirtual() {
  yield put(setConfigFuncionalidadeLoading(idFuncionalidade, true));
  const response: ResponseApi<ConfiguracaoFuncionalidade> = yield call(
    new BaseApi(idFuncionalidade, CONFIG_TIMEOUT_MS).getConfigFuncionalidadeDetalhe,
    { 'Cache-Control': 'no-cache' },
    { idFuncionalidade },
  );
  yield put(
    response.status
      ? setConfigFuncionalidadeSuccess(idFuncionalidade, response.data)
      : setConfigFuncionalidadeError(idFuncionalidade, response),
  );
}
