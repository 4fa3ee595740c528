import type { ScreenProps } from '../core/functionalities/routeParams';
import type { FuncionalidadeParams } from '../core/navigation/routes';
import { createStack } from '../ui/frame/createStack';
import { CartaoVirtualRavinel } from './family/CartaoVirtualRavinel';
import type { CartaoVirtualRoutes } from './routes';
import { SelecaoBeneficiario } from './SelecaoBeneficiario';

const Stack = createStack<CartaoVirtualRoutes>();

/** The code for tokens and QR codes loads when somebody asks for them. */
const loadQRCode = () => (require('./family/QRCode') as typeof import('./family/QRCode')).QRCode;

/** The choice of a person, and the card of an operator family. */
export function CartaoVirtualStack({ route }: ScreenProps<FuncionalidadeParams>) {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="SelecaoBeneficiario" component={SelecaoBeneficiario} initialParams={route?.params} />
      <Stack.Screen name="CartaoRavinel" component={CartaoVirtualRavinel} />
      <Stack.Screen name="CartaoRavinelQRCode" getComponent={loadQRCode} />
    </Stack.Navigator>
  );
}
