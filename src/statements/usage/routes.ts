import type { FuncionalidadeParams } from '../../core/navigation/routes';
import type { RegistroUtilizacao } from './types';

export type UtilizacaoRoutes = {
  ListaExtratos: FuncionalidadeParams | undefined;
  DetalheExtrato: RegistroUtilizacao;
};
