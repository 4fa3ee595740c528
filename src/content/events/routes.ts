import type { NavigatorScreenParams } from '@react-navigation/native';
import type { FuncionalidadeParams, RegistroParams } from '../../core/navigation/routes';

export type EventosRoutes = {
  /** Not "Eventos": under the stack's own name it would catch the openings that are meant for the stack. */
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
