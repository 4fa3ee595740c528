import type { Numerico, Talvez } from '../core/types';

export type IdAgenda = string | number;

export const enumIDTipoConsulta = { 'Consulta presencial': '1', Teleconsulta: '2', 'Pronto atendimento': '3' } as const;

export const enumTipoConsulta: Record<string, string | undefined> = {
  1: 'Consulta presencial',
  2: 'Teleconsulta',
  3: 'Pronto atendimento',
};

/** Some servers send the type as a number. */
export const isDoTipo = ({ tipoAgenda }: { tipoAgenda?: unknown }, tipo: keyof typeof enumIDTipoConsulta) =>
  String(tipoAgenda) === enumIDTipoConsulta[tipo];

export interface StatusAgenda {
  cor?: string;
  descricao?: string;
  /** Done, cancelled or missed. */
  encerrado?: Talvez<boolean>;
  /** Why it was cancelled. */
  motivo?: Talvez<string>;
}

/** What the member may do with one appointment. */
export interface AcoesAgenda {
  solicitaConfirmacao?: boolean;
  agendaConfirmada?: boolean;
  permiteCancelar?: boolean;
}

export interface Contato {
  /** 1 is a telephone, 2 an e-mail address. */
  tipo?: number;
  titulo?: string;
  valor?: string;
}

export interface Endereco {
  complemento?: Talvez<string>;
  /** The street. */
  endereco?: string;
  numero?: string | number;
  bairro?: string;
  cidade?: string;
  estado?: string;
  latitude?: Talvez<string | number>;
  longitude?: Talvez<string | number>;
}

export interface LocalAtendimento {
  descricao?: string;
  endereco?: Talvez<Endereco>;
  contatos?: Talvez<Contato[]>;
}

export interface PacienteAgenda {
  nome?: string;
  chaveUnica?: string;
  numeroContrato?: string;
  contatos?: Talvez<Contato[]>;
}

export interface ProfissionalAgenda {
  /** The name. */
  descricao?: string;
  informacaoConselho?: Talvez<string>;
  contatos?: Talvez<Contato[]>;
  urlFoto?: Talvez<string>;
}

export interface Pendencia {
  tipo?: 'appInstalado' | 'push' | 'audioVideo';
}

/** Who attends a teleconsultation. */
export interface ResponsavelAtendimento {
  chaveUnica?: string;
  numeroContrato?: string;
  nome?: string;
  contato?: Talvez<Record<string, Talvez<string>>>;
  pendencias?: Talvez<Pendencia[]>;
}

interface MeetingAgenda {
  idMeeting?: Talvez<string>;
  ocorrencia?: Talvez<{ idOcorrencia?: string | number; protocolo?: string }>;
  identificadorExterno?: Talvez<IdAgenda>;
  responsavelAtendimento?: Talvez<ResponsavelAtendimento>;
}

/** One appointment, as the operator's scheduling system sends it. */
export interface Agenda {
  idAgenda: IdAgenda;
  dataHora?: Talvez<string>;
  dataTermino?: Talvez<string>;
  /** One of `enumIDTipoConsulta`. */
  tipoAgenda?: string | number;
  status?: Talvez<StatusAgenda>;
  configuracoes?: Talvez<AcoesAgenda>;
  paciente?: Talvez<PacienteAgenda>;
  profissional?: Talvez<ProfissionalAgenda>;
  especialidade?: Talvez<{ descricao?: string; servico?: Talvez<{ descricao?: string }> }>;
  localAtendimento?: Talvez<LocalAtendimento>;
  meeting?: Talvez<MeetingAgenda>;
  numeroProtocolo?: Talvez<string>;
}

/** What the member may book. Only an explicit false forbids. */
export interface ConfiguracoesAgenda {
  permiteProntoAtendimento?: Talvez<boolean>;
  permiteAgendarTeleconsulta?: Talvez<boolean>;
  permiteAgendarPresencial?: Talvez<boolean>;
}

/** The answer of `listaConsultas`. */
export interface ListaAgendas {
  agendas?: Talvez<Agenda[]>;
  configuracoes?: Talvez<ConfiguracoesAgenda>;
}

/** If missing, a time window is open on that side, and a teleconsultation without an end is never on and never over. */
export type Minutos = Numerico;

export interface ParametrosConsultas {
  /** Months before and after today. */
  rangeDataListaConsultas?: Numerico;
  quantidadeItensLista?: Numerico;
  ativaAgendamentoConsultaPresencial?: boolean;
  ativaAgendamentoTeleconsulta?: boolean;
  ativaFaleComMedico?: boolean;
  tempoPermitirConfirmarPresencaMinutos?: Minutos;
  tempoToleranciaConfirmarPresencaMinutos?: Minutos;
  tempoPermitirExibicaoBotaoTeleconsulta?: Minutos;
  tempoExibicaoEntrarTeleconsulta?: Minutos;
  exibeSalaEsperaApenasResponsavel?: boolean;
  minutoExibicaotextoDetalheTeleconsultaBreve?: Minutos;
  permiteAlterarResponsavelAtendimento?: boolean;
  utilizaSelecaoEspecialidadesPA?: boolean;
  idQuestionarioProntoAtendimento?: string;
  idTermoUsoConsultaPresencial?: string;
  idTermoUsoConsultaVideo?: string;
  idTermoUsoProntoAtendimento?: string;
  /** 1 asks for the specialty first, 2 for the place of care. */
  ordemLocalEspecialidades?: Numerico;
  ativaBuscaProfissionais?: boolean;
  exibeBuscaTelaTipoServico?: boolean;
  exibeCardLocalIndefinido?: boolean;
  maxDiasVerMais?: Numerico;
  utilizaFluxoIndicacaoResponsavel?: boolean;
  permiteResponsavelMenorIdade?: Talvez<boolean>;
}
