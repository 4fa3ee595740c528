import type { Talvez } from '../../core/types';

type Descrito = Talvez<{ descricao?: Talvez<string> }>;

export interface HorarioAtendimento {
  diaSemana?: Descrito;
  horaInicio?: Talvez<string>;
  horaFim?: Talvez<string>;
}

export interface ProfissionalResponsavel {
  codigoProfissional: string | number;
  foto?: Talvez<string>;
  tipoProfissional?: Descrito;
  tratamento?: Descrito;
  nome?: Talvez<string>;
  dadosConselho?: Talvez<{ tipoConselho?: Talvez<{ sigla?: Talvez<string> }>; numero?: Talvez<string | number> }>;
  contato?: Talvez<Record<string, Talvez<string>>>;
  horarioAtendimento?: Talvez<HorarioAtendimento[]>;
}
