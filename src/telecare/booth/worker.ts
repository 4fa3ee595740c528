import { call, put, takeLatest } from 'redux-saga/effects';
import { setPAData } from '../../calls/slice';
import { queueEntered } from '../../calls/texts';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { BaseApi } from '../../core/http/BaseApi';
import { tellOutcome, toFailure } from '../../core/navigation/outcome';
import { reset } from '../../core/navigation/service';
import { endedBy } from '../../core/store/endedBy';
import type { ResponseApi, Talvez } from '../../core/types';
import {
  type gravarConsultaCabineAtendimento,
  gravarConsultaCabineAtendimentoFailure,
  gravarConsultaCabineAtendimentoSuccess,
} from './slice';

type Answer = ResponseApi<{ data?: Talvez<Parameters<typeof setPAData>[0]> }>;

function* fail(remetente: string, response: ResponseApi) {
  const failure = toFailure(response);
  yield put(gravarConsultaCabineAtendimentoFailure({ error: failure.failed.message }));
  tellOutcome(remetente, failure);
}

function* record({ payload: { remetente, rota, body } }: ReturnType<typeof gravarConsultaCabineAtendimento>) {
  const response: Answer = yield call(new BaseApi(EnumFuncionalidade.CabineAtendimento).doRequest, rota, {}, body);
  if (!response.status) return yield* fail(remetente, response);
  const { data } = response.data;
  if (!data) return yield* fail(remetente, response);
  yield put(gravarConsultaCabineAtendimentoSuccess({ data }));
  yield put(setPAData(data));
  tellOutcome(remetente, {
    done: queueEntered,
    result: () => reset({ index: 0, routes: [{ name: 'FilaEspera' }] }),
    outdated: ['CabineAtendimento'],
  });
}

export function* cabineAtendimentoSaga() {
  // The next member must not get this place in the queue.
  yield takeLatest('CABINE_ATENDIMENTO:GRAVAR_CONSULTA', endedBy('LOGOUT_SUCCESS', record));
}
