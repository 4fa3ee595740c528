import type { ScreenProps } from '../../core/functionalities/routeParams';
import type { FuncionalidadeParams } from '../../core/navigation/routes';
import { createStack } from '../../ui/frame/createStack';
import { ChatZorna } from './ChatZorna';

const Stack = createStack<{ ChatZorna: FuncionalidadeParams | undefined }>();

export function ChatZornaStack({ route }: ScreenProps<FuncionalidadeParams>) {
  return (
    <Stack.Navigator>
      <Stack.Screen name="ChatZorna" component={ChatZorna} initialParams={route?.params} />
    </Stack.Navigator>
  );
}
