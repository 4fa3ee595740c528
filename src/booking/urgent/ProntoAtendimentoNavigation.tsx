import { getUtilizaSelecaoEspecialidadesPA } from '../../appointments';
import { useFullScreenIntent, useMeetingPermissions } from '../../calls/permissions';
import { useSelector } from '../../core/store';
import { createStack } from '../../ui/frame/createStack';
import { PatientScreen } from '../PatientScreen';
import { PermissionStep } from '../PermissionStep';
import { type ProntoAtendimentoRoutes, useBookingNavigation } from '../routes';
import { hasIntro, IntoProntoAtendimento } from '../terms/Intro';
import { TermodeUso } from '../terms/TermodeUso';
import { ConfirmaAgendamento } from './ConfirmaAgendamento';
import { ListaEspecialidades } from './ListaEspecialidades';
import { Questionario } from './Questionario';

const Stack = createStack<ProntoAtendimentoRoutes>();

function TermoUso() {
  const isFirstAccess = useSelector(
    (state) => state.intro.prontoAtendimento.primeroAcesso && hasIntro(state, 'ProntoAtendimento'),
  );
  const { hasPermission } = useMeetingPermissions();
  const { fullScreenPermission } = useFullScreenIntent();
  return (
    <TermodeUso
      parametro="idTermoUsoProntoAtendimento"
      intro={isFirstAccess && <IntoProntoAtendimento />}
      next={hasPermission && fullScreenPermission ? 'SelecaoPaciente' : 'RequestMeetingPermissionScreen'}
    />
  );
}

function SelecaoPaciente() {
  const navigation = useBookingNavigation();
  const asksSpecialty = useSelector(getUtilizaSelecaoEspecialidadesPA);
  return <PatientScreen onChosen={() => navigation.navigate(asksSpecialty ? 'ListaEspecialidades' : 'Questionario')} />;
}

export function ProntoAtendimentoNavigation() {
  return (
    <Stack.Navigator>
      <Stack.Screen name="TermoUso" component={TermoUso} />
      <Stack.Screen name="RequestMeetingPermissionScreen" component={PermissionStep} />
      <Stack.Screen name="SelecaoPaciente" component={SelecaoPaciente} />
      <Stack.Screen name="Questionario" component={Questionario} />
      <Stack.Screen name="ListaEspecialidades" component={ListaEspecialidades} />
      <Stack.Screen name="ConfirmaAgendamento" component={ConfirmaAgendamento} />
    </Stack.Navigator>
  );
}
