import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { type RootState, store, useDispatch, useSelector } from '../../core/store';
import { toStepRecord } from './accessors';
import {
  clearConfigTemplateSolicitacao,
  getConfigTemplateSolicitacao,
  getFinalizadoTemplateSolicitacao,
  getLoadingConfigTemplateSolicitacao,
  setConfigTemplateSolicitacao,
} from './slice';
import type { TemplateSolicitacaoParams } from './types';

const identity = ['idTemplateSolicitacao', 'idFuncionalidade', 'idTipoOcorrencia'] as const;

/** Whether an earlier visit has left this very request unfinished. */
function isHeld(state: RootState, asked: TemplateSolicitacaoParams) {
  const held = getConfigTemplateSolicitacao(state);
  const isSame = identity.every((id) => String(held[id]) === String(asked[id]));
  return Boolean(held.chave) && isSame && !getFinalizadoTemplateSolicitacao(state);
}

/** Fetches the template when the wizard opens, unless it is held already. */
export function useConfigTemplateSolicitacao(params: TemplateSolicitacaoParams) {
  const dispatch = useDispatch();
  const config = useSelector(getConfigTemplateSolicitacao);
  const loading = useSelector(getLoadingConfigTemplateSolicitacao);
  // Until it is cleared, another request's template must not be drawn: some steps move on by themselves.
  const [isOwn, setOwn] = useState(() => isHeld(store.getState(), params));

  const start = useEffectEvent(() => {
    if (isOwn) return;
    const { dataDriver = null, configFuncionalidade = null } = params;
    dispatch(clearConfigTemplateSolicitacao());
    dispatch(setConfigTemplateSolicitacao({ ...params, dataDriver, configFuncionalidade }));
    setOwn(true);
  });
  useLayoutEffect(() => start(), []);

  return {
    loadingConfig: loading || !isOwn,
    isConfigured: isOwn && Boolean(config.chave),
    getFirstStep: toStepRecord(config, 0),
  };
}
