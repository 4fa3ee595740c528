import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { createStack } from '../../ui/frame/createStack';
import { BuscaMedicamento } from './BuscaMedicamento';
import { DetalheMedicamento } from './DetalheMedicamento';
import { ListaHistoricoBusca } from './ListaHistoricoBusca';
import { ListaMedicamentos } from './ListaMedicamentos';
import { ListaPlanos } from './ListaPlanos';
import type { MedicamentoRoutes } from './routes';

const Stack = createStack<MedicamentoRoutes>();

/** By this id the header recognises the first screen of a tab, and shows no back button. */
const searchParams = { idFuncionalidade: EnumFuncionalidade.Medicamento };

export function BuscaMedicamentoStack() {
  return (
    <Stack.Navigator>
      <Stack.Screen name="BuscaMedicamento" component={BuscaMedicamento} initialParams={searchParams} />
      <Stack.Screen name="ListaPlanos" component={ListaPlanos} />
      <Stack.Screen name="ListaMedicamentos" component={ListaMedicamentos} />
      <Stack.Screen name="DetalheMedicamento" component={DetalheMedicamento} />
      <Stack.Screen name="ListaHistoricoBusca" component={ListaHistoricoBusca} />
    </Stack.Navigator>
  );
}
