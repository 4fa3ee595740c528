import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { type RootState, store, useDispatch, useSelector } from '../../core/store';
import { toStepRecord } from './accessors';
import {
  clearConfigTemplateSolicitacao,
  getConfigTemplateSolicitacao,
  getLoadingConfigTemplateSolicitacao,
  getSendingSolicitacao,
  setConfigTemplateSolicitacao,
} from './slice';
import type { TemplateSolicitacaoParams } from './types';

/** The same request, with the same data given by its opener. */
const identify = (request: Partial<TemplateSolicitacaoParams>) => {
  const { idTemplateSolicitacao, idFuncionalidade, idTipoOcorrencia, dataDriver = null } = request;
  return JSON.stringify([[idTemplateSolicitacao, idFuncionalidade, idTipoOcorrencia].map(String), dataDriver]);
};

/** Whether an earlier visit has left this very request unfinished. */
function isHeld(state: RootState, asked: TemplateSolicitacaoParams) {
  const held = getConfigTemplateSolicitacao(state);
  return Boolean(held.chave) && identify(held) === identify(asked);
}

/** Fetches the template when the wizard opens, unless it is held already. */
export function useConfigTemplateSolicitacao(params: TemplateSolicitacaoParams) {
  const dispatch = useDispatch();
  const config = useSelector(getConfigTemplateSolicitacao);
  const loading = useSelector(getLoadingConfigTemplateSolicitacao);
  const sending = useSelector(getSendingSolicitacao);
  // Until it is cleared, another request's template must not be drawn: some steps move on by themselves.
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
  // Waits for an earlier request that is still being sent: if that fails, its answers are needed.
  useLayoutEffect(() => void (sending || start()), [sending]);

  return {
    loadingConfig: loading || !isOwn,
    isConfigured: isOwn && Boolean(config.chave),
    getFirstStep: toStepRecord(config, 0),
    fetchConfig,
  };
}
