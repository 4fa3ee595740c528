import type { ScreenProps } from '../core/functionalities/routeParams';
import type { FuncionalidadeParams } from '../core/navigation/routes';
import { createStack } from '../ui/frame/createStack';
import { CartaoVirtualRavinel } from './family/CartaoVirtualRavinel';
import { QRCode } from './family/QRCode';
import type { CartaoVirtualRoutes } from './routes';
import { SelecaoBeneficiario } from './SelecaoBeneficiario';

const Stack = createStack<CartaoVirtualRoutes>();

/** The choice of a person, and the card of an operator family. */
export function CartaoVirtualStack({ route }: ScreenProps<FuncionalidadeParams>) {
  return (
    <Stack.Navigator>
      <Stack.Screen name="SelecaoBeneficiario" component={SelecaoBeneficiario} initialParams={route?.params} />
      <Stack.Screen name="CartaoRavinel" component={CartaoVirtualRavinel} />
      <Stack.Screen name="CartaoRavinelQRCode" getComponent={() => QRCode} />
    </Stack.Navigator>
  );
}
