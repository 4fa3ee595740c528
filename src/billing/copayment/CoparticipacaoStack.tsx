import type { Routes, StackScreenProps } from '../../core/navigation/routes';
import { createStack } from '../../ui/frame/createStack';
import { DashboardCoparticipacao } from './dashboard/DashboardCoparticipacao';
import { DetalheExtratoCoparticipacao } from './detail/DetalheExtratoCoparticipacao';
import type { CoparticipacaoRoutes } from './routes';
import { ExtratoCoparticipacao } from './statement/ExtratoCoparticipacao';

const Stack = createStack<CoparticipacaoRoutes>();

export function CoparticipacaoStack({ route }: StackScreenProps<Routes, 'Coparticipacao'>) {
  return (
    <Stack.Navigator>
      <Stack.Screen name="DashboardCoparticipacao" component={DashboardCoparticipacao} initialParams={route.params} />
      <Stack.Screen name="ExtratoCoparticipacao" component={ExtratoCoparticipacao} />
      <Stack.Screen name="DetalheExtratoCoparticipacao" component={DetalheExtratoCoparticipacao} />
    </Stack.Navigator>
  );
}
