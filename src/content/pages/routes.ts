import type { NavigatorScreenParams } from '@react-navigation/native';
import type { FuncionalidadeParams, RegistroParams } from '../../core/navigation/routes';

/** Without `postTipoId` the type that the operator configured is shown. */
export interface LevelParams extends FuncionalidadeParams {
  postTipoId?: number | string;
}

export type PagesRoutes = {
  MainChildPage: LevelParams;
  DetailChildPage: RegistroParams;
  Detalhe_0: RegistroParams;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Beneficios: NavigatorScreenParams<PagesRoutes> | LevelParams | undefined;
      Informações: NavigatorScreenParams<PagesRoutes> | LevelParams | undefined;
    }
  }
}
