import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { FuncionalidadeParams } from '../../core/navigation/routes';
import type { PartnerRoutes } from './routes';
import { SelecaoBeneficiario } from './SelecaoBeneficiario';
import { WebViewProntoAtendimentoConexa } from './WebViewProntoAtendimentoConexa';

const Stack = createNativeStackNavigator<PartnerRoutes>();

export function ProntoAtendimentoConexaStack({ route }: { route?: { params?: FuncionalidadeParams } }) {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="SelecaoBeneficiario" component={SelecaoBeneficiario} initialParams={route?.params} />
      <Stack.Screen name="WebViewProntoAtendimentoConexa" component={WebViewProntoAtendimentoConexa} />
    </Stack.Navigator>
  );
}
