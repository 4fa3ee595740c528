import type { Numerico } from '../../core/types';
import type { Codigo } from '../types';

export interface PlanoMedicamento {
  idPlano: Codigo;
  titulo?: string;
  descricao?: string;
  /** The full names of the family members who have it. Added by the application. */
  beneficiarios?: string[] | null;
}

export interface GrupoPlanos {
  titulo?: string;
  descricao?: string;
  planos?: PlanoMedicamento[];
}

export interface Medicamento {
  idMedicamento: Codigo;
  nomeMedicamento?: string;
  principioAtivo?: string;
  descricao?: string;
  /** Only in the detail. */
  informacoes?: { chave?: string; valor?: string }[];
}

export interface BuscaRealizada {
  plano: PlanoMedicamento;
  principioAtivo: string;
  /** The history's maximum length when the search was made. */
  quantidadeItensLista?: Numerico;
}
