import type { NavigatorScreenParams } from '@react-navigation/native';
import type { FuncionalidadeParams, RegistroParams } from '../../core/navigation/routes';

export type EventosRoutes = {
  Eventos: FuncionalidadeParams | undefined;
  DetalheEvento: RegistroParams;
  LeitorQRCodeEventos: undefined;
  SucessoCheckInEvento: undefined;
  SucessoConfirmarPresencaEvento: { mensagem?: string } | undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Eventos: NavigatorScreenParams<EventosRoutes> | FuncionalidadeParams | undefined;
    }
  }
}
