import type { ScreenProps } from '../../core/functionalities/routeParams';
import type { FuncionalidadeParams } from '../../core/navigation/routes';
import { createStack } from '../../ui/frame/createStack';
import { ListaNotificacoes } from './ListaNotificacoes';

const Stack = createStack<{ ListaNotificacoes: FuncionalidadeParams | undefined }>();

export function InboxStack({ route }: ScreenProps<FuncionalidadeParams>) {
  return (
    <Stack.Navigator>
      <Stack.Screen name="ListaNotificacoes" component={ListaNotificacoes} initialParams={route?.params} />
    </Stack.Navigator>
  );
}
