import { useEffect } from 'react';
import { validateLoggedUser } from '../../core/member/lookups';
import { getUser } from '../../core/member/slice';
import { navigate } from '../../core/navigation/service';
import { store, useDispatch, useSelector } from '../../core/store';
import { clearConfigTemplateSolicitacao, getFinalizadoTemplateSolicitacao } from './slice';
import type { TemplateSolicitacaoParams } from './types';

export const getStackTemplateSolicitacao = (user: ReturnType<typeof getUser>) =>
  validateLoggedUser(user) ? 'TemplateSolicitacaoStack' : 'TemplateSolicitacaoWithoutLoginStack';

const open = (params: TemplateSolicitacaoParams) =>
  navigate(getStackTemplateSolicitacao(getUser(store.getState())), params);

/**
 * For a screen that offers a new request: gives the function that opens the wizard, for members and visitors alike.
 * What the member entered is kept until the request is finished or this screen closes.
 */
export function useOpenTemplateSolicitacao() {
  const dispatch = useDispatch();
  const finalizado = useSelector(getFinalizadoTemplateSolicitacao);

  useEffect(() => {
    // A wizard that waited for the end of this sending has begun the next request by now.
    const isStillOver = () => getFinalizadoTemplateSolicitacao(store.getState());
    if (finalizado && isStillOver()) dispatch(clearConfigTemplateSolicitacao());
  }, [dispatch, finalizado]);
  useEffect(() => () => void dispatch(clearConfigTemplateSolicitacao()), [dispatch]);

  return open;
}
