import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { DetalheSolicitacao } from '../../requests';
import { createStack } from '../../ui/frame/createStack';
import { DetalheExtratoAutorizacao } from './detail/DetalheExtratoAutorizacao';
import { HistoricoExtratoAutorizacao, ListaExtratoAutorizacao } from './lists';
import { DetalheAnexo, ExportarAutorizacao } from './pdfScreens';
import type { AutorizacaoRoutes } from './routes';

const Stack = createStack<AutorizacaoRoutes>();

/** Tells the header which screen is the first of its tab, and so has no way back. */
const listParams = { idFuncionalidade: EnumFuncionalidade.ExtratoAutorizacao };

export function ExtratoAutorizacaoStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="ListaExtratoAutorizacao" component={ListaExtratoAutorizacao} initialParams={listParams} />
      <Stack.Screen name="Detalhe_31" component={DetalheExtratoAutorizacao} />
      <Stack.Screen name="HistoricoExtratoAutorizacao" component={HistoricoExtratoAutorizacao} />
      <Stack.Screen name="DetalheOcorrenciaExtratoAutorizacao" component={DetalheSolicitacao} />
      <Stack.Screen name="DetalheAnexo" component={DetalheAnexo} />
      <Stack.Screen name="ExportarAutorizacao" component={ExportarAutorizacao} />
    </Stack.Navigator>
  );
}
