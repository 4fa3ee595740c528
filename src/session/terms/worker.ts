import { call, put, takeLatest } from 'redux-saga/effects';
import { BaseApi } from '../../core/http/BaseApi';
import { judgeLoad, responseError } from '../../core/http/response';
import type { verificaAceite } from '../../core/member/slice';
import { endedBy } from '../../core/store/endedBy';
import type { ResponseApi } from '../../core/types';
import type { Termo } from './calls';
import { aceitaTermoFailure, aceitaTermoSuccess, verificaAceiteFailure, verificaAceiteSuccess } from './slice';

/** The latest version of the terms. Throws the response after a failure. */
export function* fetchUltimoTermoValido({ idTermoUsoPlataforma }: { idTermoUsoPlataforma?: string }) {
  const response: ResponseApi<{ data?: Termo }> = yield call(
    new BaseApi().load,
    { urlBase: 'termosUsoUltimoValido', path: '' },
    {},
    { id_termo_uso_plat: idTermoUsoPlataforma },
  );
  if (!response.status) throw response;
  if (!response.data.data) throw responseError();
  return response.data.data;
}

interface Aceite {
  idTermosUso: string;
  idTermoUsoPlataforma: string;
  versao: string;
  /** The new session's token, because the session isn't stored yet. */
  authorization?: string;
}

/** Records that a member accepts the terms while logging in. Throws the response after a failure. */
export function* aceiteTermoUso({ idTermosUso, idTermoUsoPlataforma, versao, authorization }: Aceite) {
  // An answer with status 200 counts, even if its body refuses terms that were accepted before. The next check of the terms
  // asks anyway.
  const response: ResponseApi<{ data?: unknown }> = yield call(
    new BaseApi().doRequest,
    { urlBase: 'termosUsoConfirmarAceite', path: '' },
    { authorization },
    { id_termo_uso_plat: idTermoUsoPlataforma, id_termo_uso: idTermosUso, versao, aceito: true },
  );
  if (!response.status) {
    yield put(aceitaTermoFailure({ error: response }));
    throw response;
  }
  yield put(aceitaTermoSuccess({ data: 'ACEITO' }));
  return response.data.data;
}

function* checkAcceptance({ payload: { idTermoUsoPlataforma } }: ReturnType<typeof verificaAceite>) {
  const answer: ResponseApi<{ data?: { aceito?: unknown } }> = yield call(
    new BaseApi().doRequest,
    { urlBase: 'termosUsoVerificarAceite', path: '' },
    {},
    { id_termo_uso_plat: idTermoUsoPlataforma },
  );
  const aceito = answer.data?.data?.aceito;
  // Without a verdict, a service that has nothing or is in trouble must not take away what was accepted.
  const isVerdict = (aceito ?? undefined) !== undefined || judgeLoad(answer, true).meaning === 'content';
  yield put(
    isVerdict
      ? verificaAceiteSuccess({ data: aceito === true ? 'ACEITO' : 'NAO_ACEITO' })
      : verificaAceiteFailure({ error: answer }),
  );
}

export function* termosUsoSaga() {
  // Cancels the check when the member accepts the terms, since its answer would be out of date.
  yield takeLatest('TERMOS:VERIFICA_ACEITE', endedBy('TERMOS:ACEITE_TERMO_SUCCESS', checkAcceptance));
}
