import type { ScreenProps } from '../../core/functionalities/routeParams';
import type { FuncionalidadeParams } from '../../core/navigation/routes';
import { createStack } from '../../ui/frame/createStack';
import { DetalheDocumentoPINSS } from './DetalheDocumentoPINSS';
import { DetalhePINSS } from './DetalhePINSS';
import { DetalhesCarencias } from './DetalhesCarencias';
import type { PINSSRoutes } from './routes';
import { SelecaoBeneficiario } from './SelecaoBeneficiario';

const Stack = createStack<PINSSRoutes>();

export function PINSSStack({ route }: ScreenProps<FuncionalidadeParams>) {
  return (
    <Stack.Navigator>
      <Stack.Screen name="SelecaoBeneficiario" component={SelecaoBeneficiario} initialParams={route?.params} />
      <Stack.Screen name="DetalhePINSS" component={DetalhePINSS} />
      <Stack.Screen name="DetalheDocumentoPINSS" component={DetalheDocumentoPINSS} />
      {/* Offered for a record of waiting periods; no screen opens it. */}
      <Stack.Screen name="DetalheCarencia" component={DetalhesCarencias} />
    </Stack.Navigator>
  );
}
