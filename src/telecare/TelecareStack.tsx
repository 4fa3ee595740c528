import type { TelecareRoutes } from '../calls/routes';
import { InCallContext } from '../core/alert';
import { createStack } from '../ui/frame/createStack';
import { AutorizationError } from './authorisation/AutorizationError';
import { CallScreenTelecare } from './call/CallScreenTelecare';
import { callRouter } from './callRouter';
import { FinalizaAtendimentoTelecare } from './end/FinalizaAtendimentoTelecare';
import { AvalicacaoChamada } from './evaluation/AvalicacaoChamada';
import { EncerramentoAvaliacao } from './evaluation/EncerramentoAvaliacao';
import { IncomingCall } from './ringing/IncomingCall';
import { SalaEsperaTelecare } from './waitingRoom/SalaEsperaTelecare';

const Stack = createStack<TelecareRoutes>();

/** The activity of a call would turn with the phone, since the main one's screens name an orientation and these didn't. */
const options = { headerShown: false, orientation: 'portrait_up' } as const;

interface TelecareStackProps {
  initialRouteName?: keyof TelecareRoutes;
  route?: { params?: object };
}

export function TelecareStack({ initialRouteName, route }: TelecareStackProps) {
  // If the parameters name a `screen`, they are only for that screen. Otherwise the stack's first screen gets them.
  const own = route?.params && !('screen' in route.params) ? route.params : undefined;
  return (
    <InCallContext value>
      <Stack.Navigator initialRouteName={initialRouteName} screenOptions={options} UNSTABLE_router={callRouter}>
        <Stack.Screen name="IncomingCallScreen" component={IncomingCall} />
        <Stack.Screen name="CallScreen" component={CallScreenTelecare} />
        <Stack.Screen name="SalaEsperaTelecare" component={SalaEsperaTelecare} initialParams={own} />
        <Stack.Screen name="AutorizationError" component={AutorizationError} />
        <Stack.Screen name="FinalizaAtendimentoTelecare" component={FinalizaAtendimentoTelecare} initialParams={own} />
        <Stack.Screen name="AvaliacaoChamada" component={AvalicacaoChamada} />
        <Stack.Screen name="EncerramentoAvaliacao" component={EncerramentoAvaliacao} />
      </Stack.Navigator>
    </InCallContext>
  );
}
