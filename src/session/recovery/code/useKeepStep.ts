import { useEffect } from 'react';
import { useStackNavigation } from '../../../core/navigation/routes';
import { store, useDispatch } from '../../../core/store';
import type { RecoveryRoutes } from '../routes';
import { getStateRecuperarSenha, selecionarContatoSuccess } from '../slice';
import { forgetStep, keepStep, readStep } from './keptStep';

/**
 * Keeps the step with the code while it is open: the phone may end the application while the member reads their mail.
 * Whoever leaves the step is asked again who they are.
 */
export function useKeepStep(expirado: boolean) {
  useEffect(() => {
    if (expirado) return;
    keepStep(getStateRecuperarSenha(store.getState()).data);
    return forgetStep;
  }, [expirado]);
}

/** Opens the step again that was open when the phone ended the application. */
export function useReopenedStep() {
  const navigation = useStackNavigation<RecoveryRoutes>();
  const dispatch = useDispatch();

  useEffect(() => {
    let isOpen = true;
    void readStep().then((dados) => {
      if (!dados || !isOpen) return;
      dispatch(selecionarContatoSuccess(dados));
      const [{ key }] = navigation.getState().routes;
      const routes = [
        { key, name: 'Identificacao' },
        { name: 'ConfirmarIdentidade' },
        { name: 'ConfirmarCodigo' },
      ] as const;
      navigation.reset({ index: 2, routes: [...routes] });
    });
    return () => {
      isOpen = false;
    };
  }, [navigation, dispatch]);
}
