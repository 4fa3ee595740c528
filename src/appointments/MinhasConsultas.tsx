/*
 * Builds the stack of screens for appointments, from the list to booking, detail and cancellation.
 * Some screens are imported directly and so load with this module, while the others go through
 * `lazyScreen` by name. The two success routes share one component, which tells them apart by the
 * route's name.
 */
import { EnumFuncionalidade } from '../core/functionalities/ids';
import { lazyScreen } from '../core/navigation/lazyScreen';
import type { StackScreenProps } from '../core/navigation/routes';
import { SuccessPage } from '../ui/feedback/SuccessPage';
import { createStack } from '../ui/frame/createStack';
import { NovaConsulta } from './choice/NovaConsulta';
import { DetalheConsulta, MapaLocalAtendimento } from './detail';
import { Historico } from './history/Historico';
import { ListaConsultas } from './list/ListaConsultas';
import type { ConsultasRoutes } from './routes';
import { successTitles } from './useAttendance';

const Stack = createStack<ConsultasRoutes>();

/** By this id the header recognises the first screen of a tab, and shows no back button. */
const listParams = { idFuncionalidade: EnumFuncionalidade.MinhasConsultas };

/**
 * No initial route is named, so the stack starts with its first screen, `ListaConsultas`; keep
 * that one first. `lazyScreen` is called at every drawing, so it has to return the same component
 * for the same name, or React would mount an open screen again and lose its state.
 */
export function MinhasConsultas() {
  return (
    <Stack.Navigator>
      <Stack.Screen name="ListaConsultas" component={ListaConsultas} initialParams={listParams} />
      <Stack.Screen name="HistoricoConsultas" component={Historico} />
      <Stack.Screen name="SelecaoTipoConsulta" component={NovaConsulta} />
      <Stack.Screen name="Detalhe_53" component={DetalheConsulta} />
      <Stack.Screen name="MapaLocalAtendimento" component={MapaLocalAtendimento} />
      <Stack.Screen name="SucessoCancelarConsulta" component={Sucesso} />
      <Stack.Screen name="ConsultaPresencial" component={lazyScreen('ConsultaPresencial')} />
      <Stack.Screen name="Teleconsulta" component={lazyScreen('ConsultaVideo')} />
      <Stack.Screen name="FinalizaAgendamentoPresencial" component={lazyScreen('FinalizaAgendamentoPresencial')} />
      <Stack.Screen name="FinalizaAgendamentoTeleconsulta" component={lazyScreen('FinalizaAgendamentoTeleconsulta')} />
      <Stack.Screen name="ProntoAtendimento" component={lazyScreen('ProntoAtendimentoNavigation')} />
      <Stack.Screen name="SucessoConfirmarConsulta" component={Sucesso} />
      <Stack.Screen name="ListaPendencias" component={lazyScreen('ListaPendencias')} />
      <Stack.Screen name="DetalhePendencia" component={lazyScreen('DetalhePendencia')} />
      <Stack.Screen name="CalendarDay" component={lazyScreen('CalendarDay')} />
    </Stack.Navigator>
  );
}

/** The success screen after a confirmation or a cancellation; the route's name decides which. */
function Sucesso({ route }: StackScreenProps<ConsultasRoutes, keyof typeof successTitles>) {
  // `SucessoCancelarConsulta`, for example, takes the title stored under that key, so another
  // route that uses this component needs its own entry in `successTitles`. The message is
  // optional: without parameters it is undefined.
  return <SuccessPage titulo={successTitles[route.name]} mensagem={route.params?.mensagem} />;
}
