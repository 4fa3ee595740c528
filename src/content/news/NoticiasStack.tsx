import type { ScreenProps } from '../../core/functionalities/routeParams';
import type { FuncionalidadeParams } from '../../core/navigation/routes';
import { createStack } from '../../ui/frame/createStack';
import { DetalheNoticia } from './DetalheNoticia';
import { ListaNoticias } from './ListaNoticias';
import type { NoticiasRoutes } from './routes';

const Stack = createStack<NoticiasRoutes>();

export function NoticiasStack({ route }: ScreenProps<FuncionalidadeParams>) {
  return (
    <Stack.Navigator>
      <Stack.Screen name="ListaNoticias" component={ListaNoticias} initialParams={route?.params} />
      <Stack.Screen name="Detalhe_0" component={DetalheNoticia} />
    </Stack.Navigator>
  );
}
