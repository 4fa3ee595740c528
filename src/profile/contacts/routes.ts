import type { FuncionalidadeParams } from '../../core/navigation/routes';
import type { Talvez } from '../../core/types';
import type { Coords, GrupoContato } from './types';

export type ContatosRoutes = {
  ListaContatos: FuncionalidadeParams | undefined;
  DetalheContato: { contatos: GrupoContato };
  VerMapa: { endereco?: Talvez<string>; titulo?: string; coords: Coords };
};
