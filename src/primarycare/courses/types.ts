import type { Talvez } from '../../core/types';
import type { Codigo } from '../types';

export interface DadosCurso {
  codigoCurso: Codigo;
  titulo?: string;
  quantidadeTurmasDisponiveis?: Talvez<number>;
  cargaHorariaEmHoras?: Talvez<number>;
}

export interface DadosTurma {
  codigoTurma: Codigo;
  titulo?: string;
  dataInicio?: Talvez<string>;
  quantidadeMaximaParticipantes?: Talvez<number>;
  quantidadeParticipantes?: Talvez<number>;
  curso?: Talvez<DadosCurso>;
}

export interface DadosEncontro {
  codigoEncontro: Codigo;
  titulo?: string;
  dataInicio?: Talvez<string>;
  dataFim?: Talvez<string>;
  local?: Talvez<{ descricao?: string }>;
  modulo?: Talvez<{ codigoModulo?: Talvez<Codigo>; titulo?: string }>;
}

export interface Modulo {
  codigoModulo: Codigo;
  titulo?: string;
  encontros: DadosEncontro[];
}
