import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { createStack } from '../../ui/frame/createStack';
import { CabineAtendimento } from './CabineAtendimento';
import { CabineAtendimentoNovaConsulta } from './CabineAtendimentoNovaConsulta';
import { ConfimarPaciente } from './ConfimarPaciente';
import { LeitorQRCode } from './LeitorQRCode';
import type { CabineRoutes } from './routes';

const Stack = createStack<CabineRoutes>();

/** The header needs this id to recognise the first screen of a tab, where it shows no back button. */
const firstParams = { idFuncionalidade: EnumFuncionalidade.CabineAtendimento };

export function CabineAtendimentoStack() {
  return (
    <Stack.Navigator>
      <Stack.Screen
        name="CabineAtendimentoSelecaoTipoConsulta"
        component={CabineAtendimentoNovaConsulta}
        initialParams={firstParams}
      />
      <Stack.Screen name="ConfimarPaciente" component={ConfimarPaciente} />
      <Stack.Screen name="LeitorQRCode" component={LeitorQRCode} />
      <Stack.Screen name="CabineAtendimentoDetalhe" component={CabineAtendimento} />
    </Stack.Navigator>
  );
}
