import { newDateTime } from '../helpers/dates';
import { isHollow } from '../helpers/values';
import type { RootState } from '../store';
import type { ResponseApi, Rota, Talvez } from '../types';
import {
  findDadosBeneficiario,
  findDadosBeneficiarioFromChaveUnica,
  findPerfil,
  hasBeneficiarios,
  hasMultPerfil,
  validateLoggedUser,
} from './lookups';
import { type DadosLogin, type DadosPessoais, EnumPerfilUsuario, type Permissao } from './types';

/** "off": biometrics isn't used. "closed": the member has to prove who they are before the session shows anything. */
export type Lock = 'off' | 'open' | 'closed';

/** The member's session. It is stored encrypted, and apart from the rest of the state. */
interface UsuarioState {
  data: DadosLogin;
  /** Times in epoch milliseconds of the device's clock. */
  relogin: {
    dataUltimoLogin: number | null;
    dataUltimaSolicitacao: number | null;
    numeroTentativas: number;
    dataUltimoRelogin: number | null;
  };
  loading: boolean;
  error: unknown;
  /**
   * Set while the member is being logged out. If the application closes meanwhile, the next start continues the logout.
   */
  saida?: Pick<PedidoLogout, 'motivo' | 'limpaBiometria'>;
  /** The login that follows when this session ends, because the member has opened a link. Contains a secret. */
  novoLogin?: DadosLogin;
  /** Stored with the session, so that a change of the device's settings can't unlock it. */
  lock?: Lock;
}

const initialState: UsuarioState = {
  data: {},
  relogin: { dataUltimoLogin: null, dataUltimaSolicitacao: null, numeroTentativas: 0, dataUltimoRelogin: null },
  loading: false,
  error: false,
};

/** The data of a login that a link or biometrics has brought. */
export interface LoginPronto {
  usuarioPreCarregado: DadosLogin;
  skipAceiteTermo: true;
  /** The lock that the session begins with, if the member uses biometrics. By default it is open. */
  lock?: Lock;
}

/** A form to send to the login route, or session data that are already there. */
export type PedidoLogin =
  | {
      rota: Rota | undefined;
      payload: Record<string, unknown>;
      idTermoUsoPlataforma?: string;
      /** Shown if no answer comes, or one that logs nobody in. By default the member is asked to try again. */
      whenLost?: string;
    }
  | LoginPronto;

export interface PedidoLogout {
  /** Why the session ends, for the server's log. */
  motivo: string;
  limpaBiometria?: boolean;
  data?: unknown;
  integracaoRequest?: { url?: string; data?: unknown };
  response?: Partial<ResponseApi>;
}

export const setLogin = (payload: PedidoLogin) => ({ type: 'LOGIN', payload }) as const;
/** After a login the session isn't locked, because the member has just proved who they are. */
export const setLoginSuccess = (payload: DadosLogin, lock: Lock = 'off') =>
  ({ type: 'LOGIN_SUCCESS', payload, lock }) as const;
export const setLoginError = (payload: unknown) => ({ type: 'LOGIN_ERROR', payload }) as const;
export const setLoginLoading = (payload: boolean) => ({ type: 'LOGIN_LOADING', payload }) as const;
export const setLogout = (payload: PedidoLogout) => ({ type: 'LOGOUT', payload }) as const;
/** Logs the member out, and then in with these data, which may be another member's. */
export const changeUser = (payload: PedidoLogout & LoginPronto) => ({ type: 'magicLink/changeUser', payload }) as const;
/** Keeps what a link of the member's own has brought. */
export const keepLogin = (payload: DadosLogin) => ({ type: 'magicLink/keepLogin', payload }) as const;

/** Ends the session. If a link has brought its member a new login, that one follows, and is locked if this one is. */
export const leaveSession = ({ usuario: { novoLogin, lock } }: RootState, pedido: PedidoLogout) =>
  novoLogin
    ? changeUser({ ...pedido, usuarioPreCarregado: novoLogin, skipAceiteTermo: true, lock })
    : setLogout(pedido);

export const setLogoutSuccess = () => ({ type: 'LOGOUT_SUCCESS' }) as const;
export const setLogoutError = (payload: string) => ({ type: 'LOGOUT_ERROR', payload }) as const;
export const setLogoutLoading = (payload: boolean) => ({ type: 'LOGOUT_LOADING', payload }) as const;
export const fetchSolicitaRelogin = () => ({ type: 'FETCH_SOLICITA_RELOGIN' }) as const;
export const fetchDadosRelogin = (payload: object = {}) => ({ type: 'FETCH_DADOS_RELOGIN', payload }) as const;
/** Asks whether the member has accepted the operator's latest terms of use. */
export const verificaAceite = (payload: { idTermoUsoPlataforma: string }) =>
  ({ type: 'TERMOS:VERIFICA_ACEITE', payload }) as const;
export const setSolicitaReloginSuccess = () => ({ type: 'SOLICITA_RELOGIN_SUCCESS' }) as const;
export const setReloginSuccess = (payload?: DadosLogin) => ({ type: 'RELOGIN_SUCCESS', payload }) as const;
export const resetLoadingError = () => ({ type: 'LOGIN_RESET_LOADING_ERROR' }) as const;

type UsuarioAction =
  | ReturnType<
      | typeof setLoginSuccess
      | typeof setLoginError
      | typeof setLoginLoading
      | typeof setLogout
      | typeof changeUser
      | typeof keepLogin
      | typeof setLogoutSuccess
      | typeof setLogoutError
      | typeof setLogoutLoading
      | typeof setSolicitaReloginSuccess
      | typeof setReloginSuccess
      | typeof resetLoadingError
    >
  | { type: 'BIOMETRIA:ATIVAR_BIOMETRIA' | 'BIOMETRIA:DESATIVAR_BIOMETRIA' };

/**
 * Replaces the data of the session, and of the login that follows it, but keeps their tokens. Ignored while the member is
 * being logged out.
 */
function relogged(state: UsuarioState, payload?: DadosLogin): UsuarioState {
  if (!validateLoggedUser(state.data) || state.saida) return state;
  const renew = (login: DadosLogin) => (payload ? { ...payload, token: login.token } : login);
  return {
    ...state,
    data: renew(state.data),
    novoLogin: state.novoLogin && renew(state.novoLogin),
    relogin: { ...state.relogin, dataUltimoRelogin: newDateTime(), numeroTentativas: 0 },
    error: false,
    loading: false,
  };
}

/** Only a change of login goes on with one. A member who logs out stays out. */
function leaving(state: UsuarioState, pedido: PedidoLogout & Partial<LoginPronto>): UsuarioState {
  const { motivo, limpaBiometria, usuarioPreCarregado: novoLogin } = pedido;
  return validateLoggedUser(state.data) ? { ...state, saida: { motivo, limpaBiometria }, novoLogin } : state;
}

/** The link's code says whose it is, but only the server knows. */
function withLogin(state: UsuarioState, novoLogin: DadosLogin): UsuarioState {
  const chaveUnica = novoLogin.usuarioLogado?.chaveUnica;
  const isOwn = chaveUnica && chaveUnica === state.data.usuarioLogado?.chaveUnica;
  return isOwn && !state.saida ? { ...state, novoLogin } : state;
}

export function usuarioReducer(state = initialState, action: UsuarioAction): UsuarioState {
  switch (action.type) {
    case 'LOGIN_LOADING':
    case 'LOGOUT_LOADING':
      return { ...state, loading: action.payload };
    case 'LOGIN_SUCCESS':
      return {
        data: action.payload,
        lock: action.lock,
        relogin: { ...initialState.relogin, dataUltimoLogin: newDateTime() },
        error: false,
        loading: false,
      };
    case 'SOLICITA_RELOGIN_SUCCESS':
      return {
        ...state,
        relogin: {
          ...state.relogin,
          dataUltimaSolicitacao: newDateTime(),
          numeroTentativas: state.relogin.numeroTentativas + 1,
        },
      };
    case 'RELOGIN_SUCCESS':
      return relogged(state, action.payload);
    case 'LOGIN_ERROR':
    case 'LOGOUT_ERROR':
      return { ...state, loading: false, error: action.payload };
    case 'LOGOUT':
    case 'magicLink/changeUser':
      return leaving(state, action.payload);
    case 'magicLink/keepLogin':
      return withLogin(state, action.payload);
    case 'LOGOUT_SUCCESS':
      return initialState;
    case 'LOGIN_RESET_LOADING_ERROR':
      return state.loading || state.error ? { ...state, loading: false, error: false } : state;
    case 'BIOMETRIA:ATIVAR_BIOMETRIA':
      return validateLoggedUser(state.data) ? { ...state, lock: 'open' } : state;
    case 'BIOMETRIA:DESATIVAR_BIOMETRIA':
      return state.lock === 'open' && !state.saida ? { ...state, lock: 'off' } : state;
    default:
      return state;
  }
}

const noPermissions: Permissao[] = [];

export const getUser = (state: RootState) => state.usuario.data;
export const hasValidUser = (state: RootState) => validateLoggedUser(getUser(state));
/** @public */
export const hasValidMultPerfil = (state: RootState) => hasMultPerfil(getUser(state));
export const getLoggedUserPayload = (state: RootState) => getUser(state).usuarioLogado;
export const getLoadingUser = (state: RootState) => state.usuario.loading;
/** @public */
export const getErrorUser = (state: RootState) => state.usuario.error;
export const getSaida = (state: RootState) => state.usuario.saida;
export const isSessionLocked = (state: RootState) => state.usuario.lock === 'closed';
/** Some operators send an empty text for an empty list. */
const listOrNone = <T>(value: Talvez<T[]>) => (Array.isArray(value) ? value : undefined);

export const getContratos = (state: RootState) => listOrNone(getUser(state).contratos);
export const getChaveUnica = (state: RootState) => getLoggedUserPayload(state)?.chaveUnica;
/** @public */
export const getLogin = (state: RootState) => getLoggedUserPayload(state)?.login;
export const getTokenUsuarioLogado = (state: RootState) => getUser(state).token;
export const getDadosPessoaFisica = (state: RootState) => getLoggedUserPayload(state)?.pessoaFisica;
/** @public */
export const getDadosPessoaJuridica = (state: RootState) => getLoggedUserPayload(state)?.pessoaJuridica;
export const getAgenteRelacionamento = (state: RootState) => getUser(state).agenteRelacionamento;
export const getEsquemaCor = (state: RootState) => getLoggedUserPayload(state)?.esquemaCor;

export function getBeneficiarios(state: RootState) {
  const lista = findPerfil(getUser(state), EnumPerfilUsuario.beneficiario)?.dadosPerfil?.beneficiarios;
  return hasBeneficiarios(lista) ? lista : listOrNone(getUser(state).beneficiarios);
}

export function getPermissoes(state: RootState) {
  const permissoes = getLoggedUserPayload(state)?.permissoes;
  return hasValidUser(state) && Array.isArray(permissoes) ? permissoes : noPermissions;
}

/**
 * The member's own record: of several, the one in the first of these contracts in which they have one, else the first. Null
 * if the login's data lack the member's key or the list of people.
 */
export function getDadosUsuarioLogadoSemContrato(state: RootState, contratos: Talvez<string>[] = []) {
  const beneficiarios = getBeneficiarios(state);
  const chaveUnica = getChaveUnica(state);
  if (!chaveUnica || !beneficiarios) return null;
  const wanted = contratos.map((numero) => findDadosBeneficiario(chaveUnica, beneficiarios, numero));
  return wanted.find(Boolean) ?? findDadosBeneficiarioFromChaveUnica(chaveUnica, beneficiarios);
}

/** Who only pays for others, and who has no plan, isn't among the people of the login's data. */
export function getDadosPessoaisUsuarioLogado(state: RootState): DadosPessoais | undefined {
  const { nome, dadosPessoais, pessoaFisica } = getLoggedUserPayload(state) ?? {};
  const own = getDadosUsuarioLogadoSemContrato(state)?.dadosPessoais;
  const known = [own, dadosPessoais, pessoaFisica].find((dados) => !isHollow(dados));
  return known ?? (nome ? { nome } : undefined);
}

export const getNumeroTentativasRelogin = (state: RootState) => state.usuario.relogin.numeroTentativas;
export const getDataUltimaSolicitacaoRelogin = (state: RootState) => state.usuario.relogin.dataUltimaSolicitacao;
export const getDataUltimoRelogin = (state: RootState) => state.usuario.relogin.dataUltimoRelogin;
export const getDataUltimoLogin = (state: RootState) => state.usuario.relogin.dataUltimoLogin;
