import type { Numerico, Talvez } from '../core/types';

/** Servers send a code as text or as a number. */
export type Codigo = string | number;

export const EnumTipoPesquisa = { especialidade: 1, nome: 2 } as const;
export type TipoPesquisa = (typeof EnumTipoPesquisa)[keyof typeof EnumTipoPesquisa];

export interface Plano {
  idPlano: string;
  descricao?: string;
}

/** A plan as the server lists it. */
export interface PlanoOperadora {
  id?: Codigo;
  /** The code that the member's data and the search use. */
  codigo_legado?: Codigo;
  descricao?: string;
  registro_plano_ANS?: string;
  classificacao_fins_comercializacao?: string;
  situacao_plano_comercializacao?: string;
  /** The short names of the family members who have it. Added by the application. */
  beneficiarios?: string;
}

/** Either a place (a state, and perhaps a city and a district) or a position. */
export interface Regiao {
  descricao?: string;
  idEstado?: string;
  idCidade?: Codigo;
  bairro?: string;
  /** The state was chosen without asking, because the plan has no other. */
  estadoUnico?: boolean;
  lat?: string;
  lon?: string;
}

// In the next three types an empty id means "all".
interface TipoPrestador {
  idTipoPrestador?: Codigo;
  descricao?: string;
}

export interface Especialidade {
  idEspecialidade?: Codigo;
  descricao?: string;
  codigoLegado?: Codigo;
}

export interface Subespecialidade {
  idSubespecialidade?: Codigo;
  descricao?: string;
}

/** The choices of a search, as the form holds them and the history keeps them. */
export interface Selecoes {
  tipoPesquisa: TipoPesquisa;
  plano: Plano | null;
  regiao: Regiao | null;
  tipoPrestador: TipoPrestador | null;
  especialidade: Especialidade | null;
  subespecialidade: Subespecialidade | null;
}

export interface ItemHistorico extends Selecoes {
  nome: string;
}

export interface Acreditacao {
  codigo: Codigo;
  /** Address of a small SVG picture. */
  icone?: string;
  resumo?: string;
}

/** A provider outside its detail: a row of the results, or a favourite. */
export interface Prestador {
  /** Several rows may share one. */
  id: Codigo;
  nome?: Talvez<string>;
  esp?: Talvez<string>;
  subespec?: Talvez<string>;
  endereco?: Talvez<string>;
  numero?: Talvez<string>;
  complemento?: Talvez<string>;
  bairro?: Talvez<string>;
  /** City and state, joined by "/". */
  cid?: Talvez<string>;
  /** Text with a decimal comma; a number in a favourite that was saved from the detail. */
  lat?: Talvez<string | number>;
  lon?: Talvez<string | number>;
  /** Kilometres. */
  distancia?: Talvez<number>;
  tel?: Talvez<string>;
  tel_sec?: Talvez<string>;
  mensagem_alerta?: Talvez<string>;
  /** Entries separated by ",", each with its code after a ";". */
  acreditacoes?: Talvez<string>;
  sec_res?: Talvez<Codigo>;
  acred?: unknown;
  /** Added by the results; empty texts without a position. */
  coords?: { latitude: number | ''; longitude: number | '' };
  pinStyle?: 'default';
}

/** Any truthy value switches it on. */
type Switch = boolean | number | string;

export interface ParametrosRede {
  usuarioLogadoVisualizaTodosPlanos: Switch;
  raioBuscaKm: Numerico;
  quantidadeItensHistorico: Numerico;
  especialidadeObrigatorio: Switch;
  tipoPrestadorObrigatorio: Switch;
  utilizaSecoes: Switch;
  exibeSecoesVazias: Switch;
  agrupaEspecialidades: Switch;
  /** 1: capitals; 2: each word capitalised. */
  formatacaoTexto: Numerico;
  exibeOpcaoTodosCampoSelecaoTipoPrestador: Switch;
  exibeOpcaoTodosCampoSelecaoEspecialidade: Switch;
  visualizarLigar: Switch;
  visualizarSalvar: Switch;
  visualizarRotas: Switch;
  visualizarCorrigir: Switch;
  idTemplateSolicitacao: Codigo;
  idTipoOcorrencia: Codigo;
  visualizarHorarioAtendimento: Switch;
  visualizarEquipeMedica: Switch;
  visualizarPlanosAtendidos: Switch;
  visualizarEspecialidades: Switch;
  visualizarMaisDetalhes: Switch;
}
