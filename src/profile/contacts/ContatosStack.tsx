import type { ScreenProps } from '../../core/functionalities/routeParams';
import type { FuncionalidadeParams } from '../../core/navigation/routes';
import { createStack } from '../../ui/frame/createStack';
import { DetalheContato } from './DetalheContato';
import { ListaContatos } from './ListaContatos';
import { MapDetails } from './MapDetails';
import type { ContatosRoutes } from './routes';

const Stack = createStack<ContatosRoutes>();

export function ContatosStack({ route }: ScreenProps<FuncionalidadeParams>) {
  return (
    <Stack.Navigator>
      <Stack.Screen name="ListaContatos" component={ListaContatos} initialParams={route?.params} />
      <Stack.Screen name="DetalheContato" component={DetalheContato} />
      <Stack.Screen name="VerMapa" component={MapDetails} />
    </Stack.Navigator>
  );
}
