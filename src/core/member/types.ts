/** What a permission record allows the member to see and open. */
export interface Permissao {
  funcionalidade: string;
  /** Exactly false means no access. */
  acesso?: boolean;
  /** Exactly true means hidden. */
  ocultar?: boolean;
  mensagemBloqueio?: string;
}

export const EnumTipoUsuario = { T: 'Titular', D: 'Dependente', A: 'Agregado' } as const;

export const EnumPerfilUsuario = { cooperado: 'cooperado', beneficiario: 'beneficiario' } as const;

export interface DadosPessoais {
  nome?: string;
  nomeSocial?: string;
  cpf?: string;
  dataNascimento?: string;
  sexo?: { codigo?: string };
  [campo: string]: unknown;
}

/** A waiting period. */
export interface Carencia {
  tipoServico?: string;
  carencia?: string;
}

interface CartaoBeneficiario {
  modeloCartao?: string;
  apresentaCartaoVirtual?: boolean;
  nomeCartao?: string;
  nomeSocialCartao?: string;
  /** The number of this issue of the card: first, second, and so on. */
  via?: number | string;
  validade?: string;
  numeroCns?: string;
  /** A secret, from which the card's tokens are made: never logged or shown. */
  seed?: string;
  cartaoRavinel?: { urlLogoParceiroVerso?: string; base64LogoParceiroVerso?: string };
  compartilhamentoRisco?: { ativo?: boolean; operadoraOrigem?: string; convenioAnsOrigem?: string };
}

export interface Beneficiario {
  chaveUnica: string;
  dadosPessoais?: DadosPessoais;
  dadosDoPlano?: {
    idPlano?: string | number;
    descricao?: string;
    matricula?: string;
    tipoUsuario?: { descricao?: string };
    tipoContratacao?: string;
    dataInicioVigenciaPlano?: string;
    /** End of the partial, temporary coverage. */
    dataFinalCpt?: string;
    registroAns?: string;
    redeAtendimento?: { codigo?: string };
    carencias?: Carencia[];
  };
  dadosDoContrato?: { numeroContrato?: string; [campo: string]: unknown };
  /** Ids of the functionalities that the person may use. If it is missing or empty, they may use all. */
  acessoFuncionalidade?: string[];
  integracao?: unknown;
  cartao?: CartaoBeneficiario;
  /** The operator's own fields. */
  custom?: { chave?: string; valor?: unknown }[];
  [campo: string]: unknown;
}

export interface Contrato {
  numeroContrato: string;
  descricaoContrato?: string;
  codigoLocalAtendimento?: string;
  empresaContratante?: { descricao?: string };
  tipoRelacionamento?: { descricao?: string };
  dadosTitular?: { nome?: string };
  [campo: string]: unknown;
}

export interface Perfil {
  chavePerfil: string;
  descricaoPerfil?: string;
  dadosPerfil?: { beneficiarios?: Beneficiario[]; [campo: string]: unknown };
  integracaoPerfil?: unknown;
}

export interface UsuarioLogado {
  chaveUnica?: string;
  nome?: string;
  login?: string;
  permissoes?: Permissao[];
  perfis?: Perfil[];
  dadosPessoais?: DadosPessoais;
  pessoaFisica?: DadosPessoais;
  pessoaJuridica?: Record<string, unknown>;
  /** Id of the colour scheme that the operator gives this member. */
  esquemaCor?: string;
  [campo: string]: unknown;
}

/** Who at the operator looks after a member. */
export interface AgenteRelacionamento {
  linkFoto?: string;
  nome?: string;
  tituloApresentacao?: string;
  telefone?: string;
  whatsapp?: string;
}

/** The data that a login answers, stored as they came. Empty while nobody is logged in. */
export interface DadosLogin {
  /** A secret: never logged or shown. If it is there, a member is logged in. */
  token?: string;
  usuarioLogado?: UsuarioLogado;
  contratos?: Contrato[];
  beneficiarios?: Beneficiario[];
  agenteRelacionamento?: AgenteRelacionamento | null;
  /** Passed on to the chat service unchanged. */
  zorna?: Record<string, unknown> | null;
  versaoConfiguracaoIntegracao?: number;
}
