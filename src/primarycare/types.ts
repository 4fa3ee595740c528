import type { Talvez } from '../core/types';

/** Ids come as text or as number, and go back as they came. */
export type Codigo = string | number;

/** The person for whom the programme is used. */
export interface BeneficiarioAPS {
  chaveUnica?: string;
  integracao?: unknown;
  numeroContrato?: string;
}

export interface Grupo {
  codigo: Codigo;
  titulo?: string;
  descricao?: string;
}

export interface Programa {
  codigo: Codigo;
  grupos?: Talvez<Grupo[]>;
}

export interface Situacao {
  codigo?: number;
  descricao?: string;
}

type Titled<More = unknown> = Talvez<{ titulo?: Talvez<string> } & More>;

/** An activity in a list. */
export interface AtividadeResumo {
  codigoAtividade: Codigo;
  titulo?: string;
  situacao?: Talvez<Situacao>;
  dataSugerida?: Talvez<string>;
  dataRealizado?: Talvez<string>;
  tipoAtividade?: Talvez<{ classificacaoTipoAtividade?: Talvez<{ codigo?: number }> }>;
  programa?: Titled<{ grupo?: Titled<{ subgrupo?: Titled }> }>;
}
