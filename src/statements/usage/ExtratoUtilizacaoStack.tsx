import type { ScreenProps } from '../../core/functionalities/routeParams';
import type { FuncionalidadeParams } from '../../core/navigation/routes';
import { createStack } from '../../ui/frame/createStack';
import { DetalheExtrato } from './DetalheExtrato';
import { ListaExtrato } from './ListaExtrato';
import type { UtilizacaoRoutes } from './routes';

const Stack = createStack<UtilizacaoRoutes>();

export function ExtratoUtilizacaoStack({ route }: ScreenProps<FuncionalidadeParams>) {
  return (
    <Stack.Navigator>
      <Stack.Screen name="ListaExtratos" component={ListaExtrato} initialParams={route?.params} />
      <Stack.Screen name="DetalheExtrato" component={DetalheExtrato} />
    </Stack.Navigator>
  );
}
