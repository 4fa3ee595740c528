import { put, takeLatest } from 'redux-saga/effects';
import { enterQueue } from '../../calls/queue';
import { EnumOrigemAtendimento, getDataPA } from '../../calls/slice';
import { queueEntered } from '../../calls/texts';
import { tellOutcome } from '../../core/navigation/outcome';
import { store } from '../../core/store';
import { endedBy } from '../../core/store/endedBy';
import {
  type gravarConsultaCabineAtendimento,
  gravarConsultaCabineAtendimentoFailure,
  gravarConsultaCabineAtendimentoSuccess,
} from './slice';

function* record({ payload: { remetente, ...pedido } }: ReturnType<typeof gravarConsultaCabineAtendimento>) {
  const paciente = pedido.body.paciente?.chaveUnica;
  const failure = yield* enterQueue({ paciente, origem: EnumOrigemAtendimento.CABINE_ATENDIMENTO }, pedido);
  yield put(
    failure
      ? gravarConsultaCabineAtendimentoFailure({ error: failure.failed.message })
      : gravarConsultaCabineAtendimentoSuccess({ data: getDataPA(store.getState()) }),
  );
  tellOutcome(remetente, failure ?? { done: queueEntered, result: { name: 'FilaEspera', closes: 'steps' } });
}

export function* cabineAtendimentoSaga() {
  // Cancelled at a logout, so that the next member doesn't get this place in the queue.
  yield takeLatest('CABINE_ATENDIMENTO:GRAVAR_CONSULTA', endedBy('LOGOUT_SUCCESS', record));
}
