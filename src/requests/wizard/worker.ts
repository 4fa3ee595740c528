import { call, put, takeLatest } from 'redux-saga/effects';
import { toNumber } from '../../core/helpers/values';
import { BaseApi } from '../../core/http/BaseApi';
import { endedBy } from '../../core/store/endedBy';
import type { ResponseApi } from '../../core/types';
import { withClosing } from '../templateSteps';
import { isShown } from './accessors';
import {
  type setConfigTemplateSolicitacao,
  setConfigTemplateSolicitacaoError,
  setConfigTemplateSolicitacaoSuccess,
} from './slice';
import { EnumTipoStepSolicitacao, type StepSolicitacao, type TemplateSolicitacaoConfig } from './types';

/** A step without a place follows the one before it in the template, not counting the closing step. */
function inOrder(steps: StepSolicitacao[]) {
  let before = 0;
  const placed = steps.map((step) => {
    const place = toNumber(step.ordem, before);
    if (step.tipo !== EnumTipoStepSolicitacao.encerramento) before = place;
    return { step, place };
  });
  return placed.sort((a, b) => a.place - b.place).map(({ step }) => step);
}

/** Terms without their id are none. */
const isMeant = ({ tipo, idTermosUso }: StepSolicitacao) =>
  tipo !== EnumTipoStepSolicitacao.termoDeUso || Boolean(idTermosUso);

const withKinds = (step: StepSolicitacao) => ({ ...step, solicitacaoTemplateTipo: step.solicitacaoTemplateTipo ?? [] });

function* fetchTemplate({ payload }: ReturnType<typeof setConfigTemplateSolicitacao>) {
  const { idTemplateSolicitacao, idTipoOcorrencia, idFuncionalidade, dataDriver, configFuncionalidade } = payload;
  const api = new BaseApi(String(idFuncionalidade ?? ''));
  const response: ResponseApi<TemplateSolicitacaoConfig> = yield call(
    api.getConfigTemplateSolicitacao,
    String(idTemplateSolicitacao ?? ''),
  );
  if (!response.status) {
    yield put(setConfigTemplateSolicitacaoError(response));
    return;
  }
  const { steps } = response.data;
  if (!Array.isArray(steps) || !steps.every(Boolean)) {
    yield put(setConfigTemplateSolicitacaoError(new Error('The template has no list of steps.')));
    return;
  }
  const ofOpener = { idTipoOcorrencia, idFuncionalidade, dataDriver, configFuncionalidade };
  const all = withClosing(inOrder(steps.filter(isMeant).map(withKinds)), isShown);
  yield put(setConfigTemplateSolicitacaoSuccess({ ...response.data, steps: all, ...ofOpener }));
}

/** These actions cancel the loading. Otherwise a late template would show up in the next request. */
const closings = ['TEMPLATE_SOLICITACAO:CLEAR_CONFIG', 'LOGOUT_SUCCESS'];

export function* configTemplateSolicitacaoSaga() {
  yield takeLatest('TEMPLATE_SOLICITACAO:SET_CONFIG_SAGA', endedBy(closings, fetchTemplate));
}
