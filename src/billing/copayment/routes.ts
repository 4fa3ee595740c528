import type { FuncionalidadeParams } from '../../core/navigation/routes';
import type { PayloadExtrato } from './model/statement';
import type { RegistroCoparticipacao } from './types';

export type CoparticipacaoRoutes = {
  DashboardCoparticipacao: FuncionalidadeParams | undefined;
  ExtratoCoparticipacao: PayloadExtrato;
  DetalheExtratoCoparticipacao: RegistroCoparticipacao;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Coparticipacao: FuncionalidadeParams | undefined;
    }
  }
}
