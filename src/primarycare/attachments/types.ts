import type { Talvez } from '../../core/types';

export interface DadosAnexo {
  codigoDocumento: string | number;
  descricao?: string;
  /** ISO 8601 text or epoch milliseconds. */
  dataInclusao?: Talvez<string | number>;
  mimeType?: Talvez<string>;
}

export interface TipoDocumento {
  codigo: string | number;
  descricao: string;
}

export interface Opcao {
  id: string | number | null;
  descricao: string;
}

export interface FiltroAnexos {
  tipo: Opcao;
  data: Opcao;
}
