import type { ScreenProps } from '../../core/functionalities/routeParams';
import type { FuncionalidadeParams } from '../../core/navigation/routes';
import { createStack } from '../../ui/frame/createStack';
import { DeclaracaoPdf } from './DeclaracaoPdf';
import { ListaDeclaracoes } from './ListaDeclaracoes';
import type { DeclaracaoRoutes } from './routes';

const Stack = createStack<DeclaracaoRoutes>();

export function DeclaracaoStack({ route }: ScreenProps<FuncionalidadeParams>) {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="ListaDeclaracoes" component={ListaDeclaracoes} initialParams={route?.params} />
      <Stack.Screen name="DeclaracaoPdf" component={DeclaracaoPdf} />
    </Stack.Navigator>
  );
}
