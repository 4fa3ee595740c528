import { useCallback, useEffect } from 'react';
import { getUtilizaRelogin } from '../../core/config';
import { newDateTime } from '../../core/helpers/dates';
import { endSession } from '../../core/http';
import { fetchSolicitaRelogin, hasValidUser } from '../../core/member/slice';
import { mensagensPadrao } from '../../core/messages';
import { isOffline } from '../../core/network/connection';
import { getStatusInternetConnection } from '../../core/network/slice';
import { store, useDispatch, useSelector } from '../../core/store';
import { EnumAppState, useAppStateActions } from '../../ui/hooks';
import { checkRelogin } from './check';

/** Renews the member's session while the application is in use, or ends it if the server no longer renews it. */
export function useRelogin() {
  const dispatch = useDispatch();
  const isLogged = useSelector(hasValidUser);
  const isOn = useSelector(getUtilizaRelogin);
  const isConnected = useSelector(getStatusInternetConnection);

  const solicitaRelogin = useCallback(async () => {
    // Without a connection the session isn't ended, because the member couldn't log in again.
    if (await isOffline()) return;
    const due = checkRelogin(store.getState(), newDateTime());
    if (due === 'nada') return;
    if (due === 'solicita') {
      dispatch(fetchSolicitaRelogin());
      return;
    }
    endSession(due, { title: 'Sessão expirada', message: mensagensPadrao.mensagemSessaoExpirada });
  }, [dispatch]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a login, the operator's switch and a new connection call for a check.
  useEffect(() => void solicitaRelogin(), [isLogged, isOn, isConnected, solicitaRelogin]);
  useAppStateActions({
    onChange: (state) => {
      if (state === EnumAppState.foreground) void solicitaRelogin();
    },
  });

  return { solicitaRelogin };
}
