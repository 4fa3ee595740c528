import { useEffect, useState } from 'react';
import type { StackScreenProps } from '../../core/navigation/routes';
import { store, useDispatch } from '../../core/store';
import { ClosingPage } from '../ClosingPage';
import { toStepRecord } from './accessors';
import type { TemplateSolicitacaoRoutes } from './routes';
import { finalizarSolicitacao, getConfigTemplateSolicitacao } from './slice';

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
    () => navigation.addListener('beforeRemove', () => void dispatch(finalizarSolicitacao())),
    [navigation, dispatch],
  );

  return <ClosingPage titulo={titulo} mensagem={descricao} protocolo={mostraProtocolo ? params.protocolo : null} />;
}
