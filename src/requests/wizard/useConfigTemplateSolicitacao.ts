import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { type RootState, store, useDispatch, useSelector } from '../../core/store';
import { needsNewerVersion } from '../templateSteps';
import { isShown, toStepRecord } from './accessors';
import {
  clearConfigTemplateSolicitacao,
  getConfigTemplateSolicitacao,
  getLoadingConfigTemplateSolicitacao,
  getSendingSolicitacao,
  setConfigTemplateSolicitacao,
} from './slice';
import type { TemplateSolicitacaoParams } from './types';

/** Identifies a request by its template and the data from the screen that opened it. */
const identify = (request: Partial<TemplateSolicitacaoParams>) => {
  const { idTemplateSolicitacao, idFuncionalidade, idTipoOcorrencia, dataDriver = null } = request;
  return JSON.stringify([[idTemplateSolicitacao, idFuncionalidade, idTipoOcorrencia].map(String), dataDriver]);
};

/** Whether the state still holds this request from an earlier visit. */
function isHeld(state: RootState, asked: TemplateSolicitacaoParams) {
  const held = getConfigTemplateSolicitacao(state);
  return Boolean(held.chave) && identify(held) === identify(asked);
}

/** Fetches the template when the wizard opens, unless the state already holds it. */
export function useConfigTemplateSolicitacao(params: TemplateSolicitacaoParams) {
  const dispatch = useDispatch();
  const config = useSelector(getConfigTemplateSolicitacao);
  const loading = useSelector(getLoadingConfigTemplateSolicitacao);
  const sending = useSelector(getSendingSolicitacao);
  // False while the state may hold another request's template. That must not be drawn, since some steps open the next
  // one by themselves.
  const [isOwn, setOwn] = useState(false);

  const fetchConfig = () => {
    const { dataDriver = null, configFuncionalidade = null } = params;
    dispatch(clearConfigTemplateSolicitacao());
    dispatch(setConfigTemplateSolicitacao({ ...params, dataDriver, configFuncionalidade }));
  };
  const start = useEffectEvent(() => {
    if (isOwn) return;
    setOwn(true);
    if (!isHeld(store.getState(), params)) fetchConfig();
  });
  // Waits while an earlier request is being sent, because its answers are needed if that fails.
  useLayoutEffect(() => void (sending || start()), [sending]);

  return {
    loadingConfig: loading || !isOwn,
    isConfigured: isOwn && Boolean(config.chave),
    isOutdated: needsNewerVersion(config.steps ?? [], isShown),
    getFirstStep: toStepRecord(config, 0),
    fetchConfig,
  };
}
