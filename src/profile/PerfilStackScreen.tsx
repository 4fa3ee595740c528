import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyScreen } from '../core/navigation/lazyScreen';
import { MeuPerfil } from './MeuPerfil';

const Stack = createNativeStackNavigator();

/** What the menus of the profile open stands in the same tab. */
const opened = {
  TrocarSenha: lazyScreen('TrocarSenha'),
  SobreApp: lazyScreen('SobreApp'),
  Seguranca: lazyScreen('Seguranca'),
  AtivarBiometria: lazyScreen('AtivarBiometria'),
  SucessoAtivarBiometria: lazyScreen('SucessoAtivarBiometria'),
  MeusProtocolos: lazyScreen('MeusProtocolos'),
  PINSS: lazyScreen('PINSSStack'),
};

export function PerfilStackScreen() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="MeuPerfil" component={MeuPerfil} />
      {Object.entries(opened).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Navigator>
  );
}
