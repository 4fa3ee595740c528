import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { createStack } from '../../ui/frame/createStack';
import { DetalhesPublicacao } from './DetalhesPublicacao';
import { ListaDocumentos } from './ListaDocumentos';
import { ListaTipoPublicacao } from './ListaTipoPublicacao';
import type { ManuaisRevistasRoutes } from './routes';
import { VisualizaPublicacao } from './VisualizaPublicacao';

const Stack = createStack<ManuaisRevistasRoutes>();

const listParams = { idFuncionalidade: EnumFuncionalidade.ManuaisRevistas };

export function ManuaisRevistasStack() {
  return (
    <Stack.Navigator>
      <Stack.Screen name="ListaManuaisRevistas" component={ListaDocumentos} initialParams={listParams} />
      <Stack.Screen name="Detalhe_18" component={DetalhesPublicacao} />
      <Stack.Screen name="VisualizaPublicacao" getComponent={() => VisualizaPublicacao} />
      <Stack.Screen name="ListaTipoPublicacao" component={ListaTipoPublicacao} />
    </Stack.Navigator>
  );
}
