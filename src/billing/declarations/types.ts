import type { Talvez } from '../../core/types';

/** A ready declaration, or the type and the period of one that is to be issued. */
export interface Declaracao {
  idDeclaracao?: string | number;
  titulo?: string;
  subTitulo?: string;
  idTipoDeclaracao?: string | number;
  dataInicial?: string;
  dataFinal?: string;
}

export interface TipoDeclaracao {
  nome?: string;
  idTipoDeclaracao?: string | number;
  ativaSelecaoPeriodo?: boolean;
  textoSelecaoPeriodo?: string;
  declaracoes?: Talvez<Declaracao[]>;
}

export interface ParametrosDeclaracao {
  tituloErro: string;
  textoErro: string;
  detalheDeclaracaoTituloNavegacao: string;
}
