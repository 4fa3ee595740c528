import type { FuncionalidadeParams } from '../core/navigation/routes';

export type HomeRoutes = {
  RiruViv: (FuncionalidadeParams & { icone?: string }) | undefined;
};
