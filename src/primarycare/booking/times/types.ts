import type { Talvez } from '../../../core/types';
import type { Codigo } from '../../types';

export interface Horario {
  idAgenda: Codigo;
  dataHoraInicial: string;
}

export interface Profissional {
  id: Codigo;
  nome?: string;
  conselho?: Talvez<string>;
  urlFoto?: Talvez<string>;
  alerta?: Talvez<string>;
  localAtendimento?: Talvez<{ descricao?: string }>;
  especialidade?: Talvez<{ descricao?: string; servico?: Talvez<{ descricao?: string }> }>;
  horarios?: Talvez<Horario[]>;
}

export interface Dia {
  /** "yyyy-MM-dd". */
  data: string;
  profissionais?: Talvez<Profissional[]>;
}
