import type { FuncionalidadeParams } from '../../core/navigation/routes';

export type InboxRoutes = {
  ListaNotificacoes: FuncionalidadeParams | undefined;
};
