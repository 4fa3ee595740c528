import { createStack } from '../../ui/frame/createStack';
import { NovoContato, ValidarDadosTeleconsulta } from '../contact/screens';
import { FinalizaConsultaVideo } from '../finish/FinalizaConsulta';
import { PermissionStep } from '../PermissionStep';
import { AvisoResponsavelAtendimento } from '../responsible/AvisoResponsavelAtendimento';
import { InfoSelecaoResponsavel } from '../responsible/InfoSelecaoResponsavel';
import { IntroSelecaoResponsavel } from '../responsible/IntroSelecaoResponsavel';
import { SelecaoResponsavelMembroFamiliar } from '../responsible/SelecaoResponsavelMembroFamiliar';
import { SucessoAlterarResponsavel } from '../responsible/SucessoAlterarResponsavel';
import { RevisarConsulta } from '../review/RevisarConsulta';
import type { VideoRoutes } from '../routes';
import { ListaEspecialidades } from '../specialty/ListaEspecialidades';
import { ListaServicos } from '../specialty/ListaServicos';
import { TermoUsoTeleconsulta } from '../terms/TermoUsoTeleconsulta';
import { DetalheProfissional } from '../times/DetalheProfissional';
import { ListaProfissionais } from '../times/ListaProfissionais';
import { SelecaoPaciente } from './SelecaoPaciente';
import { SelecaoResponsavel } from './SelecaoResponsavel';

const Stack = createStack<VideoRoutes>();

export function ConsultaVideo() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="TermoUso" component={TermoUsoTeleconsulta} />
      <Stack.Screen name="RequestMeetingPermissionScreen" component={PermissionStep} />
      <Stack.Screen name="SelecaoPaciente" component={SelecaoPaciente} />
      {/* Nothing opens it: who takes the call is chosen once the appointment is booked. */}
      <Stack.Screen name="SelecaoResponsavel" component={SelecaoResponsavel} />
      <Stack.Screen name="SelecaoResponsavelMembroFamiliar" component={SelecaoResponsavelMembroFamiliar} />
      <Stack.Screen name="AvisoResponsavelAtendimento" component={AvisoResponsavelAtendimento} />
      <Stack.Screen name="ValidarDados" component={ValidarDadosTeleconsulta} />
      {/* Nothing opens it, whatever `exibeBotaoOutroContato` says: it would book again, not change who is responsible. */}
      <Stack.Screen name="NovoContato" component={NovoContato} />
      <Stack.Screen name="ListaEspecialidades" component={ListaEspecialidades} />
      <Stack.Screen name="ListaServicos" component={ListaServicos} />
      <Stack.Screen name="ListaProfissionais" component={ListaProfissionais} />
      <Stack.Screen name="DetalheProfissional" component={DetalheProfissional} />
      <Stack.Screen name="RevisarConsulta" component={RevisarConsulta} />
      {/* Nothing opens it: a booking ends on one of the finish screens of MinhasConsultas. */}
      <Stack.Screen name="FinalizaConsulta" component={FinalizaConsultaVideo} />
      <Stack.Screen name="IntroSelecaoResponsavel" component={IntroSelecaoResponsavel} />
      <Stack.Screen name="InfoSelecaoResponsavel" component={InfoSelecaoResponsavel} />
      <Stack.Screen name="SucessoAlterarResponsavel" component={SucessoAlterarResponsavel} />
    </Stack.Navigator>
  );
}
