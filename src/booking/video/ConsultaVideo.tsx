import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useBreadcrumbs, videoTrail } from '../../appointments';
import { getUtilizaTelecare } from '../../core/config/selectors';
import { useSelector } from '../../core/store';
import { createStack } from '../../ui/frame/createStack';
import { NovoContato, ValidarDadosTeleconsulta } from '../contactScreens';
import { FinalizaConsultaVideo } from '../FinishScreen';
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
import { hasIntro, IntroTeleconsulta } from '../terms/Intro';
import { TermodeUso } from '../terms/TermodeUso';
import { DetalheProfissional } from '../times/DetalheProfissional';
import { ListaProfissionais } from '../times/ListaProfissionais';
import { SelecaoPaciente } from './SelecaoPaciente';
import { SelecaoResponsavel } from './SelecaoResponsavel';

const Stack = createStack<VideoRoutes>();

function TermoUsoTeleconsulta() {
  const { init } = useBreadcrumbs();
  const isFirstAccess = useSelector(
    (state) => state.intro.teleconsulta.primeroAcesso && hasIntro(state, 'Teleconsulta'),
  );
  const usesTelecare = useSelector(getUtilizaTelecare);
  useFocusEffect(useCallback(() => init(videoTrail), [init]));
  return (
    <TermodeUso
      parametro="idTermoUsoConsultaVideo"
      intro={isFirstAccess && <IntroTeleconsulta />}
      next={usesTelecare ? 'RequestMeetingPermissionScreen' : 'SelecaoPaciente'}
    />
  );
}

export function ConsultaVideo() {
  return (
    <Stack.Navigator>
      <Stack.Screen name="TermoUso" component={TermoUsoTeleconsulta} />
      <Stack.Screen name="RequestMeetingPermissionScreen" component={PermissionStep} />
      <Stack.Screen name="SelecaoPaciente" component={SelecaoPaciente} />
      {/* No step opens it, only its route name: the responsible person is chosen after the booking. */}
      <Stack.Screen name="SelecaoResponsavel" component={SelecaoResponsavel} />
      <Stack.Screen name="SelecaoResponsavelMembroFamiliar" component={SelecaoResponsavelMembroFamiliar} />
      <Stack.Screen name="AvisoResponsavelAtendimento" component={AvisoResponsavelAtendimento} />
      <Stack.Screen name="ValidarDados" component={ValidarDadosTeleconsulta} />
      {/* No step opens it, even with `exibeBotaoOutroContato`: it would start a new booking instead. */}
      <Stack.Screen name="NovoContato" component={NovoContato} />
      <Stack.Screen name="ListaEspecialidades" component={ListaEspecialidades} />
      <Stack.Screen name="ListaServicos" component={ListaServicos} />
      <Stack.Screen name="ListaProfissionais" component={ListaProfissionais} />
      <Stack.Screen name="DetalheProfissional" component={DetalheProfissional} />
      <Stack.Screen name="RevisarConsulta" component={RevisarConsulta} />
      <Stack.Screen name="FinalizaConsulta" component={FinalizaConsultaVideo} />
      <Stack.Screen name="IntroSelecaoResponsavel" component={IntroSelecaoResponsavel} />
      <Stack.Screen name="InfoSelecaoResponsavel" component={InfoSelecaoResponsavel} />
      <Stack.Screen name="SucessoAlterarResponsavel" component={SucessoAlterarResponsavel} />
    </Stack.Navigator>
  );
}
