import type { NavigatorScreenParams } from '@react-navigation/native';
import type { FuncionalidadeParams, RegistroParams } from '../../core/navigation/routes';

export type EventosRoutes = {
  /** Not "Eventos", which is the name of the whole stack: this screen would then open in the place of the stack. */
  ListaEventos: FuncionalidadeParams | undefined;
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
