import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { DetalheSolicitacao } from '../../requests';
import { createStack } from '../../ui/frame/createStack';
import { DetalheExtratoAutorizacao } from './detail/DetalheExtratoAutorizacao';
import { HistoricoExtratoAutorizacao, ListaExtratoAutorizacao } from './lists';
import { DetalheAnexo, ExportarAutorizacao } from './pdfScreens';
import type { AutorizacaoRoutes } from './routes';

const Stack = createStack<AutorizacaoRoutes>();

/** By this id the header recognises the first screen of a tab, and shows no back button. */
const listParams = { idFuncionalidade: EnumFuncionalidade.ExtratoAutorizacao };

export function ExtratoAutorizacaoStack() {
  return (
    <Stack.Navigator>
      <Stack.Screen name="ListaExtratoAutorizacao" component={ListaExtratoAutorizacao} initialParams={listParams} />
      <Stack.Screen name="Detalhe_31" component={DetalheExtratoAutorizacao} />
      <Stack.Screen name="HistoricoExtratoAutorizacao" component={HistoricoExtratoAutorizacao} />
      <Stack.Screen name="DetalheOcorrenciaExtratoAutorizacao" component={DetalheSolicitacao} />
      <Stack.Screen name="DetalheAnexo" component={DetalheAnexo} />
      <Stack.Screen name="ExportarAutorizacao" component={ExportarAutorizacao} />
    </Stack.Navigator>
  );
}
