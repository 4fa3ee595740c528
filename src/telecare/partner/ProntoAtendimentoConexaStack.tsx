import type { FuncionalidadeParams } from '../../core/navigation/routes';
import { createStack } from '../../ui/frame/createStack';
import type { PartnerRoutes } from './routes';
import { SelecaoBeneficiario } from './SelecaoBeneficiario';
import { WebViewProntoAtendimentoConexa } from './WebViewProntoAtendimentoConexa';

const Stack = createStack<PartnerRoutes>();

export function ProntoAtendimentoConexaStack({ route }: { route?: { params?: FuncionalidadeParams } }) {
  return (
    <Stack.Navigator>
      <Stack.Screen name="SelecaoBeneficiario" component={SelecaoBeneficiario} initialParams={route?.params} />
      <Stack.Screen name="WebViewProntoAtendimentoConexa" component={WebViewProntoAtendimentoConexa} />
    </Stack.Navigator>
  );
}
