import type { FuncionalidadeParams, RegistroParams } from '../../core/navigation/routes';

export type NoticiasRoutes = {
  ListaNoticias: FuncionalidadeParams | undefined;
  Detalhe_0: RegistroParams;
};
