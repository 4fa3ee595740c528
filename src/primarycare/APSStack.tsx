import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { MapaLocalAtendimento } from '../appointments';
import { EnumFuncionalidade } from '../core/functionalities/ids';
import { EncerramentoAdesao } from './enrolment/EncerramentoAdesao';
import { FormularioAdesao2 } from './enrolment/FormularioAdesao';
import { InformativoAdesao } from './enrolment/InformativoAdesao';
import { SelecaoBeneficiario } from './enrolment/SelecaoBeneficiario';
import { TermodeUso } from './enrolment/TermodeUso';
import { FormularioAtividade } from './form/FormularioAtividade';
import { SucessoRegistroIndicador } from './form/SucessoRegistroIndicador';
import { ListaAtividades } from './home/ListaAtividades';
import type { APSRoutes } from './routes';

const Stack = createNativeStackNavigator<APSRoutes>();

/** By this the header knows the first screen of a tab, which has no way back. */
const firstParams = { idFuncionalidade: EnumFuncionalidade.APS };

export function APSStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="SelecaoBeneficiario" component={SelecaoBeneficiario} initialParams={firstParams} />
      <Stack.Screen name="InformativoAdesao" component={InformativoAdesao} />
      <Stack.Screen name="TermoUso" component={TermodeUso} />
      <Stack.Screen name="FormularioAdesao" component={FormularioAdesao2} />
      <Stack.Screen name="EncerramentoAdesao" component={EncerramentoAdesao} />
      <Stack.Screen name="ListaAtividades" component={ListaAtividades} />
      <Stack.Screen name="FormularioAtividade" component={FormularioAtividade} />
      <Stack.Screen name="SucessoRegistroIndicador" component={SucessoRegistroIndicador} />
      <Stack.Screen name="MapaLocalAtendimento" component={MapaLocalAtendimento} />
    </Stack.Navigator>
  );
}
