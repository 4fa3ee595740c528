import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { createStack } from '../../ui/frame/createStack';
import { Eventos } from './Eventos';
import type { EventosRoutes } from './routes';
import { SucessoCheckInEvento, SucessoConfirmarPresencaEvento } from './successScreens';

const Stack = createStack<EventosRoutes>();

const listParams = { idFuncionalidade: EnumFuncionalidade.Eventos };

const loadDetail = () => (require('./DetalheEvento') as typeof import('./DetalheEvento')).DetalheEvento;
const loadScanner = () => (require('./checkIn/LeitorQRCode') as typeof import('./checkIn/LeitorQRCode')).LeitorQRCode;

export function EventosStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="ListaEventos" component={Eventos} initialParams={listParams} />
      <Stack.Screen name="DetalheEvento" getComponent={loadDetail} />
      <Stack.Screen name="LeitorQRCodeEventos" getComponent={loadScanner} />
      <Stack.Screen name="SucessoCheckInEvento" component={SucessoCheckInEvento} />
      <Stack.Screen name="SucessoConfirmarPresencaEvento" component={SucessoConfirmarPresencaEvento} />
    </Stack.Navigator>
  );
}
