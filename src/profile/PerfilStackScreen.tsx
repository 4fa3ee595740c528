import { lazyScreen } from '../core/navigation/lazyScreen';
import type { Routes } from '../core/navigation/routes';
import { createStack } from '../ui/frame/createStack';
import { MeuPerfil } from './MeuPerfil';
import type { ProfileRoutes } from './routes';

const Stack = createStack<ProfileRoutes & Pick<Routes, 'AtivarBiometria' | 'SucessoAtivarBiometria'>>();

/** The profile's tab. The screens that its menus open stay in this tab. */
export function PerfilStackScreen() {
  return (
    <Stack.Navigator>
      <Stack.Screen name="MeuPerfil" component={MeuPerfil} />
      <Stack.Screen name="TrocarSenha" component={lazyScreen('TrocarSenha')} />
      <Stack.Screen name="SobreApp" component={lazyScreen('SobreApp')} />
      <Stack.Screen name="Seguranca" component={lazyScreen('Seguranca')} />
      <Stack.Screen name="AtivarBiometria" component={lazyScreen('AtivarBiometria')} />
      <Stack.Screen name="SucessoAtivarBiometria" component={lazyScreen('SucessoAtivarBiometria')} />
      <Stack.Screen name="MeusProtocolos" component={lazyScreen('MeusProtocolos')} />
      <Stack.Screen name="PINSS" component={lazyScreen('PINSSStack')} />
    </Stack.Navigator>
  );
}
