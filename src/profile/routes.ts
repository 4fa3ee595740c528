import type { NavigatorScreenParams } from '@react-navigation/native';
import type { SessionRoutes } from '../session/routes';

export type ProfileRoutes = {
  MeuPerfil: undefined;
  TrocarSenha: undefined;
  SobreApp: undefined;
  Seguranca: { titulo?: string } | undefined;
  MeusProtocolos: undefined;
  PINSS: undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      MeuPerfil: NavigatorScreenParams<ProfileRoutes & Pick<SessionRoutes, 'AtivarBiometria'>> | undefined;
    }
  }
}
