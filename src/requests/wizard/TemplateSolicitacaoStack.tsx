import type { Routes, StackScreenProps } from '../../core/navigation/routes';
import { useUnsent } from '../../core/navigation/unsent';
import { store } from '../../core/store';
import { createStack } from '../../ui/frame/createStack';
import { hasAnswers } from './accessors';
import { useKeepRequest } from './open';
import type { TemplateSolicitacaoRoutes } from './routes';
import {
  EncerramentoSolicitacao,
  FormularioSolicitacao,
  InformativoTipoSolicitacao,
  MultiplasEntradasSolicitacao,
  StepTemplateSolicitacao,
  TemplateSolicitacao,
} from './screens';
import { getConfigTemplateSolicitacao } from './slice';

const Stack = createStack<TemplateSolicitacaoRoutes>();

export function TemplateSolicitacaoStack({ route }: StackScreenProps<Routes, 'TemplateSolicitacaoStack'>) {
  useKeepRequest();
  useUnsent('request', () => hasAnswers(getConfigTemplateSolicitacao(store.getState()).steps));

  return (
    <Stack.Navigator>
      {/* Not as route parameters: a functionality in them would make it a tab's first screen, without a way back. */}
      <Stack.Screen name="TemplateSolicitacao">{() => <TemplateSolicitacao {...route.params} />}</Stack.Screen>
      <Stack.Screen name="StepTemplateSolicitacao" component={StepTemplateSolicitacao} />
      <Stack.Screen name="InformativoTipoSolicitacao" component={InformativoTipoSolicitacao} />
      <Stack.Screen name="FormularioSolicitacao" component={FormularioSolicitacao} />
      <Stack.Screen name="MultiplasEntradasSolicitacao" component={MultiplasEntradasSolicitacao} />
      <Stack.Screen name="EncerramentoSolicitacao" component={EncerramentoSolicitacao} />
    </Stack.Navigator>
  );
}
