import type { Talvez } from '../../core/types';
import type { Agenda, Endereco, IdAgenda } from '../types';

type Id = string | number;

/** A member of the family, with all the data that the screen had on which they were chosen. */
export interface PessoaAgendamento {
  chaveUnica?: string;
  numeroContrato?: Talvez<string>;
  nome?: string;
  matricula?: string;
  tipoBeneficiario?: string;
  integracao?: unknown;
}

export interface ResponsavelAgendamento extends PessoaAgendamento {
  telefone?: Talvez<string>;
  permissoesApp?: Record<string, unknown>;
}

/** A person of the family as the operator lists them, with the colour of their avatar. */
export interface MembroFamiliar extends ResponsavelAgendamento {
  id?: string;
  cor?: string;
}

export interface ContratoPermissoes {
  numeroContrato?: string;
  beneficiarios?: Talvez<MembroFamiliar[]>;
}

export interface Descrito {
  id: Id;
  descricao?: string;
}

export interface Servico {
  idServico: Id;
  descricao?: string;
}

export interface Local extends Descrito {
  endereco?: Talvez<Endereco>;
}

export interface Profissional {
  id: Id;
  nome?: string;
  conselho?: string;
  localAtendimento?: Talvez<Partial<Local>>;
  urlFoto?: Talvez<string>;
}

export interface Horario {
  idAgenda: IdAgenda;
  dataHora: string;
}

export interface ProfissionalDoDia extends Profissional {
  especialidade?: Talvez<Descrito & { servico?: Talvez<{ descricao?: string }> }>;
  alerta?: Talvez<string>;
  horarios?: Talvez<Horario[]>;
}

/** A day with free times. */
export interface DiaAgenda {
  /** "yyyy-MM-dd". */
  data: string;
  profissionais?: Talvez<ProfissionalDoDia[]>;
}

/** The booking in progress. */
export interface DadosNovaConsulta {
  tipoAgenda: { id: string; descricao: string };
  paciente: PessoaAgendamento;
  responsavelAtendimento: ResponsavelAgendamento;
  especialidade: Descrito & { servico: Servico };
  nomeProfissional: string;
  /** The places on offer, if the member didn't choose one. */
  locais: Local[];
  localIndefinido: boolean;
  local: Local;
  profissional: Profissional;
  agenda: Horario;
  dadosContato: Record<string, unknown>;
  questionario: object;
}

/** What the server answers to a booking. */
export interface ConsultaGravada {
  agenda?: Talvez<Horario>;
  meeting?: Talvez<{ idMeeting?: string }>;
  numeroProtocolo?: string;
  paciente?: Talvez<{ nome?: string; telefone?: string }>;
  profissional?: Talvez<{ nome?: string; conselho?: string; especialidade?: Agenda['especialidade'] }>;
}

export interface InicioAlteracaoResponsavel {
  agenda: Partial<Agenda>;
  idMeeting?: Talvez<string>;
  paciente?: Talvez<PessoaAgendamento>;
  /** The route that replaces the steps at the end. */
  telaFinalizacaoAlteracaoResponsavel: string;
  ignoreChaveUnica?: Talvez<string>;
}

export interface FluxoAlteracaoResponsavel extends InicioAlteracaoResponsavel {
  responsavelAtendimento: ResponsavelAgendamento;
  dadosContato: Record<string, unknown>;
}
