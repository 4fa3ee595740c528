import { createStack } from '../ui/frame/createStack';
import { RiruViv } from './RiruViv';
import type { HomeRoutes } from './routes';

const Stack = createStack<HomeRoutes>();

export function RiruVivStack({ route }: { route?: { params?: HomeRoutes['RiruViv'] } }) {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="RiruViv" component={RiruViv} initialParams={route?.params} />
    </Stack.Navigator>
  );
}
