import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ScreenProps } from '../../core/functionalities/routeParams';
import type { FuncionalidadeParams } from '../../core/navigation/routes';
import { DetalheContato } from './DetalheContato';
import { ListaContatos } from './ListaContatos';
import { MapDetails } from './MapDetails';
import type { ContatosRoutes } from './routes';

const Stack = createNativeStackNavigator<ContatosRoutes>();

export function ContatosStack({ route }: ScreenProps<FuncionalidadeParams>) {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="ListaContatos" component={ListaContatos} initialParams={route?.params} />
      <Stack.Screen name="DetalheContato" component={DetalheContato} />
      <Stack.Screen name="VerMapa" component={MapDetails} />
    </Stack.Navigator>
  );
}
