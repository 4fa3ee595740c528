import type { FuncionalidadeParams } from '../../core/navigation/routes';
import type { Declaracao } from './types';

export type DeclaracaoRoutes = {
  ListaDeclaracoes: FuncionalidadeParams | undefined;
  DeclaracaoPdf: Declaracao;
};
