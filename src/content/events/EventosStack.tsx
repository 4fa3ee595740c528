import { EnumFuncionalidade } from '../../core/functionalities/ids';
import type { StackScreenProps } from '../../core/navigation/routes';
import { SuccessPage } from '../../ui/feedback/SuccessPage';
import { createStack } from '../../ui/frame/createStack';
import { LeitorQRCode } from './checkIn/LeitorQRCode';
import { DetalheEvento } from './DetalheEvento';
import { Eventos } from './Eventos';
import type { EventosRoutes } from './routes';
import { checkedIn, presenceConfirmed } from './texts';

const Stack = createStack<EventosRoutes>();

const listParams = { idFuncionalidade: EnumFuncionalidade.Eventos };

// Both success screens replace the screen that led to them, so the way back leads to the list.

const SucessoCheckInEvento = () => <SuccessPage titulo={checkedIn.title} mensagem={checkedIn.message} />;

const SucessoConfirmarPresencaEvento = ({
  route,
}: StackScreenProps<EventosRoutes, 'SucessoConfirmarPresencaEvento'>) => (
  <SuccessPage titulo={presenceConfirmed.title} mensagem={route.params?.mensagem || presenceConfirmed.message} />
);

export function EventosStack() {
  return (
    <Stack.Navigator>
      <Stack.Screen name="ListaEventos" component={Eventos} initialParams={listParams} />
      <Stack.Screen name="DetalheEvento" getComponent={() => DetalheEvento} />
      <Stack.Screen name="LeitorQRCodeEventos" getComponent={() => LeitorQRCode} />
      <Stack.Screen name="SucessoCheckInEvento" component={SucessoCheckInEvento} />
      <Stack.Screen name="SucessoConfirmarPresencaEvento" component={SucessoConfirmarPresencaEvento} />
    </Stack.Navigator>
  );
}
