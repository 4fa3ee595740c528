import { createStack } from '../../ui/frame/createStack';
import { ValidarDados } from '../contactScreens';
import { FinalizaConsulta } from '../FinishScreen';
import { PatientScreen } from '../PatientScreen';
import { RevisarConsulta } from '../review/RevisarConsulta';
import { type PresencialRoutes, useBookingNavigation } from '../routes';
import { ListaEspecialidades } from '../specialty/ListaEspecialidades';
import { ListaServicos } from '../specialty/ListaServicos';
import { TermodeUso } from '../terms/TermodeUso';
import { DetalheProfissional } from '../times/DetalheProfissional';
import { ListaProfissionais } from '../times/ListaProfissionais';
import { LocalAtendimento } from './LocalAtendimento';

const Stack = createStack<PresencialRoutes>();

const TermoUso = () => <TermodeUso parametro="idTermoUsoConsultaPresencial" next="SelecaoPaciente" />;

function SelecaoPaciente() {
  const navigation = useBookingNavigation();
  return <PatientScreen onChosen={(beneficiario) => navigation.navigate('ValidarDados', { beneficiario })} />;
}

export function ConsultaPresencial() {
  return (
    <Stack.Navigator>
      <Stack.Screen name="TermoUso" component={TermoUso} />
      <Stack.Screen name="SelecaoPaciente" component={SelecaoPaciente} />
      <Stack.Screen name="ValidarDados" component={ValidarDados} />
      <Stack.Screen name="ListaEspecialidades" component={ListaEspecialidades} />
      <Stack.Screen name="ListaServicos" component={ListaServicos} />
      <Stack.Screen name="LocalAtendimento" component={LocalAtendimento} />
      <Stack.Screen name="ListaProfissionais" component={ListaProfissionais} />
      <Stack.Screen name="RevisarConsulta" component={RevisarConsulta} />
      <Stack.Screen name="FinalizaConsulta" component={FinalizaConsulta} />
      <Stack.Screen name="DetalheProfissional" component={DetalheProfissional} />
    </Stack.Navigator>
  );
}
