import { useEffect } from 'react';
import { validateLoggedUser } from '../../core/member/lookups';
import { getUser } from '../../core/member/slice';
import { navigate } from '../../core/navigation/service';
import { store, useDispatch, useSelector } from '../../core/store';
import {
  clearConfigTemplateSolicitacao,
  getConfigTemplateSolicitacao,
  getFinalizadoTemplateSolicitacao,
  getSendingSolicitacao,
} from './slice';
import type { TemplateSolicitacaoParams } from './types';

export const getStackTemplateSolicitacao = (user: ReturnType<typeof getUser>) =>
  validateLoggedUser(user) ? 'TemplateSolicitacaoStack' : 'TemplateSolicitacaoWithoutLoginStack';

const open = (params: TemplateSolicitacaoParams) =>
  navigate(getStackTemplateSolicitacao(getUser(store.getState())), params);

/**
 * The open screens for which an unfinished request is kept: the wizard, and the screens that offer a new request. Those
 * are named by their functionality.
 */
const keepers: string[] = [];
const WIZARD = 'wizard';

function endUnlessKept() {
  const state = store.getState();
  const { idFuncionalidade } = getConfigTemplateSolicitacao(state);
  const isKept = keepers.includes(WIZARD) || keepers.includes(String(idFuncionalidade));
  // A request that is being sent is kept too, because the server may refuse it.
  if (!isKept && !getSendingSolicitacao(state)) store.dispatch(clearConfigTemplateSolicitacao());
}

/** Keeps the member's entries in a request until both the wizard and the screen that offers it have closed. */
export function useKeepRequest(keeper: string = WIZARD) {
  useEffect(() => {
    keepers.push(keeper);
    return () => {
      keepers.splice(keepers.indexOf(keeper), 1);
      endUnlessKept();
    };
  }, [keeper]);
}

/** For screens that offer a new request. Gives the function that opens the wizard, for members and visitors. */
export function useOpenTemplateSolicitacao(idFuncionalidade: TemplateSolicitacaoParams['idFuncionalidade']) {
  const dispatch = useDispatch();
  const finalizado = useSelector(getFinalizadoTemplateSolicitacao);
  useKeepRequest(String(idFuncionalidade));

  useEffect(() => {
    // The wizard may already hold the next request, if it was opened during the sending.
    const isStillOver = () => getFinalizadoTemplateSolicitacao(store.getState());
    if (finalizado && isStillOver()) dispatch(clearConfigTemplateSolicitacao());
  }, [dispatch, finalizado]);

  return open;
}
