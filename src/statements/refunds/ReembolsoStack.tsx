import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { DetalheSolicitacao } from '../../requests';
import { createStack } from '../../ui/frame/createStack';
import { Anexos } from './detail/Anexos';
import { DetalheReembolso } from './detail/DetalheReembolso';
import { Historico, ListaReembolso } from './lists';
import type { ReembolsoRoutes } from './routes';

const Stack = createStack<ReembolsoRoutes>();

/** By this id the header recognises the first screen of a tab, and shows no back button. */
const listParams = { idFuncionalidade: EnumFuncionalidade.Reembolso };

export function ReembolsoStack() {
  return (
    <Stack.Navigator>
      <Stack.Screen name="ListaReembolsos" component={ListaReembolso} initialParams={listParams} />
      <Stack.Screen name="HistoricoReembolso" component={Historico} />
      <Stack.Screen name="Detalhe_10" component={DetalheReembolso} />
      <Stack.Screen name="Anexos" component={Anexos} />
      <Stack.Screen name="DetalheOcorrenciaReembolso" component={DetalheSolicitacao} />
    </Stack.Navigator>
  );
}
