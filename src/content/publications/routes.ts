import type { NavigatorScreenParams } from '@react-navigation/native';
import type { FuncionalidadeParams, RegistroParams } from '../../core/navigation/routes';
import type { Talvez } from '../../core/types';
import type { PublicationDocument } from './documents';
import type { Publicacao } from './types';

export type ManuaisRevistasRoutes = {
  ListaManuaisRevistas: FuncionalidadeParams | undefined;
  Detalhe_18: (RegistroParams & { document?: PublicationDocument }) | undefined;
  VisualizaPublicacao: { url: Talvez<string>; title: Talvez<string>; document: PublicationDocument };
  ListaTipoPublicacao: { title: string; documents: Publicacao[]; size: number };
};

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ManuaisRevistas: NavigatorScreenParams<ManuaisRevistasRoutes> | FuncionalidadeParams | undefined;
    }
  }
}
