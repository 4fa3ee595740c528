import type { Routes, StackScreenProps } from '../../core/navigation/routes';
import { createStack } from '../../ui/frame/createStack';
import { EncerramentoSolicitacao } from './EncerramentoSolicitacao';
import { InformativoTipoSolicitacao } from './InformativoTipoSolicitacao';
import type { TemplateSolicitacaoRoutes } from './routes';
import {
  FormularioSolicitacao,
  MultiplasEntradasSolicitacao,
  StepTemplateSolicitacao,
  TemplateSolicitacao,
} from './screens';

const Stack = createStack<TemplateSolicitacaoRoutes>();

export function TemplateSolicitacaoStack({ route }: StackScreenProps<Routes, 'TemplateSolicitacaoStack'>) {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      {/* Not as route parameters: by a tab's functionality there, the header would drop its way back. */}
      <Stack.Screen name="TemplateSolicitacao">{() => <TemplateSolicitacao {...route.params} />}</Stack.Screen>
      <Stack.Screen name="StepTemplateSolicitacao" component={StepTemplateSolicitacao} />
      <Stack.Screen name="InformativoTipoSolicitacao" component={InformativoTipoSolicitacao} />
      <Stack.Screen name="FormularioSolicitacao" component={FormularioSolicitacao} />
      <Stack.Screen name="MultiplasEntradasSolicitacao" component={MultiplasEntradasSolicitacao} />
      <Stack.Screen name="EncerramentoSolicitacao" component={EncerramentoSolicitacao} />
    </Stack.Navigator>
  );
}
