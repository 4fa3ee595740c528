import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { EnumFuncionalidade } from '../core/functionalities/ids';
import { WhitePage as BuscaRede } from '../ui/feedback/WhitePage';
import type { RedeRoutes } from './routes';

const Stack = createNativeStackNavigator<RedeRoutes>();

/** By this the header knows the first screen of a tab, which has no way back. */
const searchParams = { idFuncionalidade: EnumFuncionalidade.RedeCredenciada };

export function RedeCredenciadaStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="BuscaRede" component={BuscaRede} initialParams={searchParams} />
    </Stack.Navigator>
  );
}
