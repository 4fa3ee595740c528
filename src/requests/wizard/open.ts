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

/** The open screens that keep an unfinished request: the wizard, and those that offer one, by their functionality. */
const keepers: string[] = [];
const WIZARD = 'wizard';

function endUnlessKept() {
  const state = store.getState();
  const { idFuncionalidade } = getConfigTemplateSolicitacao(state);
  const isKept = keepers.includes(WIZARD) || keepers.includes(String(idFuncionalidade));
  // While it is being sent it stays, in case the server refuses it.
  if (!isKept && !getSendingSolicitacao(state)) store.dispatch(clearConfigTemplateSolicitacao());
}

/** What the member entered in a request is kept until both the wizard and the screen that offers it have closed. */
export function useKeepRequest(keeper: string = WIZARD) {
  useEffect(() => {
    keepers.push(keeper);
    return () => {
      keepers.splice(keepers.indexOf(keeper), 1);
      endUnlessKept();
    };
  }, [keeper]);
}

/** For a screen that offers a new request: gives the function that opens the wizard, for members and visitors alike. */
export function useOpenTemplateSolicitacao(idFuncionalidade: TemplateSolicitacaoParams['idFuncionalidade']) {
  const dispatch = useDispatch();
  const finalizado = useSelector(getFinalizadoTemplateSolicitacao);
  useKeepRequest(String(idFuncionalidade));

  useEffect(() => {
    // A wizard that waited for this sending may already have begun the next request.
    const isStillOver = () => getFinalizadoTemplateSolicitacao(store.getState());
    if (finalizado && isStillOver()) dispatch(clearConfigTemplateSolicitacao());
  }, [dispatch, finalizado]);

  return open;
}
