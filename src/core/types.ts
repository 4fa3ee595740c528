// The shapes that the setup service sends and that every feature reads.

/** The address of a server call: an endpoint of the operator's route table, and the path after it. */
export interface Rota {
  urlBase: string;
  path?: string;
  metodo?: string;
  contentType?: string;
}

export type Rotas = Record<string, Rota | undefined>;

export type RotasAplicacao = Record<string, { rota: string; metodo?: string } | undefined>;

export type Textos = Record<string, string | undefined>;

/** A value that a server may leave out. */
export type Talvez<T> = T | null | undefined;

/** A number in an operator's settings. It may be a text, even an empty one: read it by `toNumber`. */
export type Numerico = Talvez<number | string>;

/** An entry of the dashboard, the tab bar or a group. */
export interface Funcionalidade {
  id: string;
  nome?: string;
  key?: string;
  label?: string;
  icone?: string;
  corIcone?: string;
  corLabel?: string;
  tipo?: string;
  funcionalidades?: Funcionalidade[];
  loginObrigatorio?: boolean;
  escondeParaVisitante?: boolean;
  funcionalidade_interna?: boolean;
  /** For members with several profiles: the profile with which they use the functionality. */
  perfilUsuario?: string;
}

/** One access screen as the operator configures it. */
export interface EntradaAcesso {
  id?: string;
  ativo?: boolean;
  rotas?: Rotas;
  parametros?: ParametrosFuncionalidade;
}

export interface ParametrosFuncionalidade {
  textos?: Textos;
  formularios?: Record<string, string | undefined>;
  dashboard?: { nome?: string; perfilUsuario?: string };
  [parametro: string]: unknown;
}

export type ConfiguracaoAcesso = Record<string, EntradaAcesso | undefined>;

export interface ConfiguracaoMobile {
  /** Seconds that a call waits for its answer, unless its caller sets a time-out. */
  timeoutRequestHTTP?: Numerico;
  utilizaRelogin?: boolean;
  reloginIntervaloSolicitaMinutos?: Numerico;
  reloginNumeroMaximoFalhas?: Numerico;
  reloginPeriodoMaximoSemReloginMinutos?: Numerico;
  tempoLogRelogin?: Numerico;
  utilizaLogsErrorUpload?: boolean;
}

/** The operator's identity and the settings of its application. */
export interface ConfiguracaoAplicacao {
  bundle?: string;
  idOperadora?: string;
  operadoraNome?: string;
  numeroAns?: string;
  urlSiteANS?: string;
  kxhash?: string;
  versaoConfiguracao?: string;
  dataVersaoConfiguracao?: string;
  clientKey?: string;
  rotas?: RotasAplicacao;
  textos?: Textos;
  aws?: Record<string, unknown>;
  estilo?: unknown;
  ravinel?: boolean;
  exibeBanners?: boolean;
  bannerMovimentoAutomatico?: boolean;
  visualizaContratosVazios?: boolean;
  grupoFamiliar?: { visualizaContratosVazios?: boolean | null };
  declaracaoDestaqueDocumentos?: Record<string, unknown>;
  prontoAtendimento?: Partial<Record<string, string>>;
  cabineAtendimento?: Partial<Record<string, string>>;
  utilizaTelecare?: boolean;
  telecare?: Record<string, unknown>;
  versaoMinimaAndroid?: string;
  versaoMinimaIos?: string;
  idAppLojaAndroid?: string;
  idAppLojaIos?: string;
  mobile?: ConfiguracaoMobile;
}

/** The general configuration: everything that the operator has set up for its application. */
export interface ConfiguracaoGeral {
  aplicacao?: ConfiguracaoAplicacao;
  tabBar?: Funcionalidade[];
  dashBoard?: Funcionalidade[];
  home?: { apresentaFoto?: boolean; slots?: SlotHome[] };
  configuracaoAcesso?: ConfiguracaoAcesso;
  mensageria?: { rotas?: Rotas } & Record<string, unknown>;
}

/** One box of the home feed. */
interface SlotHome {
  padrao?: ConfiguracaoSlot;
}

interface ConfiguracaoSlot {
  tipo: string;
  rotas?: Rotas;
  parametros?: ParametrosFuncionalidade;
  /** The settings of the functionality whose records are in the box. */
  funcionalidadeVinculadaConfig?: { parametros?: ParametrosFuncionalidade };
}

/** The configuration of one functionality: its routes, parameters and texts. */
export interface ConfiguracaoFuncionalidade {
  idFuncionalidade?: string;
  nome?: string;
  rotas?: Rotas;
  parametros?: ParametrosFuncionalidade;
}

/** The result of every server call. A call never throws. */
export interface ResponseApi<T = unknown> {
  /** False only if the phone was offline, so that nothing was sent. */
  internetConnection: boolean;
  /**
   * Whether the request arrived. `lost`: perhaps, but no answer came. Undefined if the application itself held the
   * request back, or dropped an answer that came after the session had ended.
   */
  delivery?: 'notSent' | 'lost' | 'answered';
  /**
   * Whether the server answered with a status of success. Its body may still tell of a refusal or of trouble: only after
   * `judgeSending` or `judgeLoad` does this mean that it has worked.
   */
  status: boolean;
  statusCode: number | null;
  message: string;
  /** After a success the whole body of the answer; after a failure only the body's `data`. */
  data: T;
  critical?: { code?: string }[];
}
