import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { MapaLocalAtendimento } from '../appointments';
import { EnumFuncionalidade } from '../core/functionalities/ids';
import type { ScreenProps } from '../core/functionalities/routeParams';
import type { FuncionalidadeParams } from '../core/navigation/routes';
import { RenderizadorFuncionalidadeEspecifica } from '../requests';
import { DetalheAnexo } from './attachments/viewer/DetalheAnexo';
import { EncerramentoAdesao } from './enrolment/EncerramentoAdesao';
import { FormularioAdesao2 } from './enrolment/FormularioAdesao';
import { InformativoAdesao } from './enrolment/InformativoAdesao';
import { SelecaoBeneficiario } from './enrolment/SelecaoBeneficiario';
import { TermodeUso } from './enrolment/TermodeUso';
import { GraficosScreen } from './evolution/Graficos';
import { FormularioAtividade } from './form/FormularioAtividade';
import { SucessoRegistroIndicador } from './form/SucessoRegistroIndicador';
import { ListaAtividades } from './home/ListaAtividades';
import { FormularioIndicador } from './indicators/FormularioIndicador';
import { ListaIndicadoresFavoritos } from './indicators/ListaIndicadoresFavoritos';
import type { APSRoutes } from './routes';
import { EquipeSaude } from './team/EquipeSaude';
import { EquipeSaudeHorarios } from './team/EquipeSaudeHorarios';

const Stack = createNativeStackNavigator<APSRoutes>();

/** By this the header knows the first screen of a tab, which has no way back. */
const firstParams = { idFuncionalidade: EnumFuncionalidade.APS };

export function APSStack({ route }: ScreenProps<FuncionalidadeParams>) {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="SelecaoBeneficiario" component={SelecaoBeneficiario} initialParams={firstParams} />
      <Stack.Screen name="InformativoAdesao" component={InformativoAdesao} />
      <Stack.Screen name="TermoUso" component={TermodeUso} />
      <Stack.Screen name="FormularioAdesao" component={FormularioAdesao2} />
      <Stack.Screen name="EncerramentoAdesao" component={EncerramentoAdesao} />
      <Stack.Screen name="ListaAtividades" component={ListaAtividades} />
      <Stack.Screen name="EquipeSaude" component={EquipeSaude} />
      <Stack.Screen name="EquipeSaudeHorarios" component={EquipeSaudeHorarios} />
      <Stack.Screen name="Graficos" component={GraficosScreen} />
      <Stack.Screen name="FormularioAtividade" component={FormularioAtividade} />
      <Stack.Screen name="FormularioIndicador" component={FormularioIndicador} />
      <Stack.Screen name="SucessoRegistroIndicador" component={SucessoRegistroIndicador} />
      <Stack.Screen name="ListaIndicadoresFavoritos" component={ListaIndicadoresFavoritos} />
      <Stack.Screen name="DetalheAnexo" component={DetalheAnexo} />
      <Stack.Screen
        name="ChatEquipeSaude"
        component={RenderizadorFuncionalidadeEspecifica}
        initialParams={route?.params}
      />
      <Stack.Screen name="MapaLocalAtendimento" component={MapaLocalAtendimento} />
    </Stack.Navigator>
  );
}
