import type { NavigatorScreenParams } from '@react-navigation/native';
import type { FuncionalidadeParams } from '../../core/navigation/routes';

export type CabineRoutes = {
  CabineAtendimentoSelecaoTipoConsulta: FuncionalidadeParams | undefined;
  ConfimarPaciente: undefined;
  LeitorQRCode: undefined;
  CabineAtendimentoDetalhe: undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      CabineAtendimento: NavigatorScreenParams<CabineRoutes> | FuncionalidadeParams | undefined;
      CameraScreen: undefined;
    }
  }
}
