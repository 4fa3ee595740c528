import type { FuncionalidadeParams } from '../core/navigation/routes';
import { createStack } from '../ui/frame/createStack';
import { RiruViv } from './RiruViv';

type HomeRoutes = {
  RiruViv: (FuncionalidadeParams & { icone?: string }) | undefined;
};

const Stack = createStack<HomeRoutes>();

export function RiruVivStack({ route }: { route?: { params?: HomeRoutes['RiruViv'] } }) {
  return (
    <Stack.Navigator>
      <Stack.Screen name="RiruViv" component={RiruViv} initialParams={route?.params} />
    </Stack.Navigator>
  );
}
