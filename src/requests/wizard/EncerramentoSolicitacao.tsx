import type { NavigationAction } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { StackScreenProps } from '../../core/navigation/routes';
import { store, useDispatch } from '../../core/store';
import { ClosingPage } from '../ClosingPage';
import { toStepRecord } from './accessors';
import type { TemplateSolicitacaoRoutes } from './routes';
import { finalizarSolicitacao, getConfigTemplateSolicitacao } from './slice';

/** The browser's back button brings back an earlier state of the whole navigation, with a step in it. */
function restoresWizard({ type, payload = {} }: NavigationAction) {
  const routes: { name: string }[] = 'routes' in payload && Array.isArray(payload.routes) ? payload.routes : [];
  return type === 'RESET' && routes.some(({ name }) => name.startsWith('TemplateSolicitacao'));
}

export function EncerramentoSolicitacao({
  route: { params },
  navigation,
}: StackScreenProps<TemplateSolicitacaoRoutes, 'EncerramentoSolicitacao'>) {
  const dispatch = useDispatch();
  // The opener clears the template while this screen still slides out.
  const [{ titulo, descricao, mostraProtocolo }] = useState(() =>
    toStepRecord(getConfigTemplateSolicitacao(store.getState()), params.step),
  );

  // Every way out finishes the request: the button, the system's back and a notification.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (!restoresWizard(event.data.action)) return void dispatch(finalizarSolicitacao());
        event.preventDefault();
        navigation.goBack();
      }),
    [navigation, dispatch],
  );

  return <ClosingPage titulo={titulo} mensagem={descricao} protocolo={mostraProtocolo ? params.protocolo : null} />;
}
