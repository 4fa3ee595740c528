import { MapaLocalAtendimento } from '../appointments';
import { EnumFuncionalidade } from '../core/functionalities/ids';
import type { ScreenProps } from '../core/functionalities/routeParams';
import type { FuncionalidadeParams } from '../core/navigation/routes';
import { createStack } from '../ui/frame/createStack';
import { ListaAtividadesPrograma } from './activities/ListaAtividadesPrograma';
import { DetalheAtividade } from './activity/DetalheAtividade';
import { DetalheAtividadeEducacional } from './activity/DetalheAtividadeEducacional';
import { DetalheAgenda } from './appointment/AgendaAPSComponent';
import { DetalheAnexo } from './attachments/viewer/DetalheAnexo';
import { ConfirmaConsulta } from './booking/ConfirmaConsulta';
import { FinalizaConsulta } from './booking/FinalizaConsulta';
import { LocalAtendimento } from './booking/LocalAtendimento';
import { RequestPermissions } from './booking/RequestPermissions';
import { SelecaoTipoAtendimento } from './booking/SelecaoTipoAtendimento';
import { DetalheProfissional } from './booking/times/DetalheProfissional';
import { ListaProfissionais } from './booking/times/ListaProfissionais';
import { ValidarDados } from './booking/ValidarDados';
import { DetalheCurso } from './courses/DetalheCurso';
import { DetalheEncontro } from './courses/DetalheEncontro';
import { DetalheTurma } from './courses/DetalheTurma';
import { DetalheTurma as DetalheTurmaProgramacao } from './courses/DetalheTurmaProgramacao';
import { EncerramentoAdesao } from './enrolment/EncerramentoAdesao';
import { FormularioAdesao2 } from './enrolment/FormularioAdesao';
import { InformativoAdesao } from './enrolment/InformativoAdesao';
import { SelecaoBeneficiario } from './enrolment/SelecaoBeneficiario';
import { TermodeUso } from './enrolment/TermodeUso';
import { GraficosScreen } from './evolution/Graficos';
import { ListaIndicadoresFavoritos } from './evolution/ListaIndicadoresFavoritos';
import { FormularioAtividade, FormularioIndicador } from './form/recordForms';
import { ListaAtividades } from './home/ListaAtividades';
import type { APSRoutes } from './routes';
import { SucessoCancelarConsulta, SucessoInscricaoCurso, SucessoRegistroIndicador } from './successScreens';
import { ChatEquipeSaude } from './team/ChatEquipeSaude';
import { EquipeSaude } from './team/EquipeSaude';
import { EquipeSaudeHorarios } from './team/EquipeSaudeHorarios';

const Stack = createStack<APSRoutes>();

/** By this id the header recognises the first screen of a tab, and shows no back button. */
const firstParams = { idFuncionalidade: EnumFuncionalidade.APS };

export function APSStack({ route }: ScreenProps<FuncionalidadeParams>) {
  return (
    <Stack.Navigator>
      <Stack.Screen name="SelecaoBeneficiario" component={SelecaoBeneficiario} initialParams={firstParams} />
      <Stack.Screen name="InformativoAdesao" component={InformativoAdesao} />
      <Stack.Screen name="TermoUso" component={TermodeUso} />
      <Stack.Screen name="FormularioAdesao" component={FormularioAdesao2} />
      <Stack.Screen name="EncerramentoAdesao" component={EncerramentoAdesao} />
      <Stack.Screen name="ListaAtividades" component={ListaAtividades} />
      <Stack.Screen name="ListaAtividadesProgramas" component={ListaAtividadesPrograma} />
      <Stack.Screen name="DetalheAtividade" component={DetalheAtividade} />
      <Stack.Screen name="DetalheAtividadeEducacional" component={DetalheAtividadeEducacional} />
      <Stack.Screen name="EquipeSaude" component={EquipeSaude} />
      <Stack.Screen name="EquipeSaudeHorarios" component={EquipeSaudeHorarios} />
      {/* Offered for the charts alone; no screen opens it, since the home shows them in a tab. */}
      <Stack.Screen name="Graficos" component={GraficosScreen} />
      <Stack.Screen name="FormularioAtividade" component={FormularioAtividade} />
      <Stack.Screen name="FormularioIndicador" component={FormularioIndicador} />
      <Stack.Screen name="DetalheAgenda" component={DetalheAgenda} />
      <Stack.Screen name="SucessoCancelarConsulta" component={SucessoCancelarConsulta} />
      <Stack.Screen name="RequestPermissions" component={RequestPermissions} />
      <Stack.Screen name="SelecaoTipoAtendimento" component={SelecaoTipoAtendimento} />
      <Stack.Screen name="ValidarDados" component={ValidarDados} />
      <Stack.Screen name="LocalAtendimento" component={LocalAtendimento} />
      <Stack.Screen name="ListaProfissionais" component={ListaProfissionais} />
      <Stack.Screen name="DetalheProfissional" component={DetalheProfissional} />
      <Stack.Screen name="ConfirmaConsulta" component={ConfirmaConsulta} />
      <Stack.Screen name="SucessoGravarConsulta" component={FinalizaConsulta} />
      <Stack.Screen name="SucessoRegistroIndicador" component={SucessoRegistroIndicador} />
      <Stack.Screen name="ListaIndicadoresFavoritos" component={ListaIndicadoresFavoritos} />
      <Stack.Screen name="DetalheAnexo" component={DetalheAnexo} />
      <Stack.Screen name="DetalheCurso" component={DetalheCurso} />
      <Stack.Screen name="DetalheTurmaProgramacao" component={DetalheTurmaProgramacao} />
      <Stack.Screen name="DetalheTurma" component={DetalheTurma} />
      {/* Offered for the details of one meeting; no screen opens it. */}
      <Stack.Screen name="DetalheEncontro" component={DetalheEncontro} />
      <Stack.Screen name="SucessoInscricaoCurso" component={SucessoInscricaoCurso} />
      <Stack.Screen name="ChatEquipeSaude" component={ChatEquipeSaude} initialParams={route?.params} />
      <Stack.Screen name="MapaLocalAtendimento" component={MapaLocalAtendimento} />
    </Stack.Navigator>
  );
}
