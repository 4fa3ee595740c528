import type { Talvez } from '../../core/types';

export interface Linha {
  descricao?: Talvez<string>;
  valor?: unknown;
}

/** A section of the plan's information, or a record of waiting periods. */
export interface Secao {
  titulo?: string;
  valores?: Talvez<Linha[]>;
}

export interface Plano {
  pinss?: Talvez<Secao[]>;
  urlDocumentoTecnico?: Talvez<string>;
}
