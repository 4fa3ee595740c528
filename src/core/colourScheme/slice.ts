import { keepEqual } from '../helpers/keepEqual';

/** The operator's colours, each a hash sign and six hexadecimal digits, and the addresses of its logos. */
export interface EsquemaCor {
  statusBar?: { statusBarStyle?: string; corFundoStatusBar?: string };
  aplicacao?: { corPrimariaAplicacao?: string; corSecundariaAplicacao?: string; corFundoAplicacao?: string };
  botaoPrincipal?: { corBotaoPrincipal?: string; corTextoBotaoPrincipal?: string };
  botaoSecundario?: { corBotaoSecundario?: string; corTextoBotaoSecundario?: string };
  botaoNegativo?: { corBotaoNegativo?: string; corTextoBotaoNegativo?: string };
  formBuilder?: { corPrincipalFormBuilder?: string; corErroFormBuilder?: string; corAlertaFormBuilder?: string };
  dashboard?: { corIconeDashboard?: string; corTextoDashboard?: string };
  navegacao?: {
    corIconeNavegacao?: string;
    corTituloNavegacao?: string;
    corSubtituloNavegacao?: string;
    corVoltarNavegacao?: string;
    corAbaNavegacao?: string;
  };
  tabbar?: { corIconeTabbarSelecionado?: string; corIconeTabbarPadrao?: string };
  imagensMobile?: { logoClienteMobile?: string; logoLoginMobile?: string; logoWelcomeMobile?: string };
}

export interface EsquemaCorState {
  data: EsquemaCor;
  error: unknown;
  loading: boolean;
}

const initialState: EsquemaCorState = { data: {}, error: null, loading: false };

export interface PedidoEsquemaCor {
  /** Id of the scheme that the operator gives this member. Missing for a visitor. */
  esquemaCor?: string;
  versao?: string;
}

export const setEsquemaCorRequest = (payload: PedidoEsquemaCor) =>
  ({ type: 'SET_ESQUEMA_COR_REQUEST', payload }) as const;
export const setEsquemaCorSuccess = (data: EsquemaCor) => ({ type: 'SET_ESQUEMA_COR_SUCCESS', payload: data }) as const;
export const setEsquemaCorFailure = (failure?: { data?: unknown }) =>
  ({ type: 'SET_ESQUEMA_COR_FAILURE', payload: failure }) as const;
export const clearEsquemaCor = () => ({ type: 'CLEAR_ESQUEMA_COR' }) as const;

type EsquemaCorAction = ReturnType<
  typeof setEsquemaCorRequest | typeof setEsquemaCorSuccess | typeof setEsquemaCorFailure | typeof clearEsquemaCor
>;

export function esquemaCorReducer(state = initialState, action: EsquemaCorAction): EsquemaCorState {
  switch (action.type) {
    case 'SET_ESQUEMA_COR_REQUEST':
      return { ...state, error: null, loading: true };
    case 'SET_ESQUEMA_COR_SUCCESS':
      return keepEqual(state, { data: keepEqual(state.data, action.payload), error: false, loading: false });
    case 'SET_ESQUEMA_COR_FAILURE':
      return keepEqual(state, { ...state, error: action.payload?.data, loading: false });
    case 'CLEAR_ESQUEMA_COR':
      return initialState;
    default:
      return state;
  }
}

/** The part of the state that the colours are read from. */
export interface ColourState {
  esquemaCor: Pick<EsquemaCorState, 'data'>;
}

const getScheme = (state: ColourState) => state.esquemaCor.data;

export const hasValidEsquemaCor = (data: EsquemaCor | null | undefined) => Boolean(data?.aplicacao);
export const hasEsquemaCor = (state: ColourState) => hasValidEsquemaCor(getScheme(state));

/** @public */
export const getEstiloStatusBar = (state: ColourState) => getScheme(state).statusBar;
export const getEstiloAplicacao = (state: ColourState) => getScheme(state).aplicacao;
/** @public */
export const getFundoAplicacao = (state: ColourState) => getScheme(state).aplicacao?.corFundoAplicacao;
export const getCorPrimariaAplicacao = (state: ColourState) => getScheme(state).aplicacao?.corPrimariaAplicacao;
export const getCorSecundariaAplicacao = (state: ColourState) => getScheme(state).aplicacao?.corSecundariaAplicacao;
export const getEstiloBotaoPrincipal = (state: ColourState) => getScheme(state).botaoPrincipal;
export const getEstiloBotaoSecundario = (state: ColourState) => getScheme(state).botaoSecundario;
export const getEstiloBotaoNegativo = (state: ColourState) => getScheme(state).botaoNegativo;
export const getCorBotaoNegativo = (state: ColourState) => getScheme(state).botaoNegativo?.corBotaoNegativo;
export const getEstiloFormBuilder = (state: ColourState) => getScheme(state).formBuilder;
export const getEstiloDashboard = (state: ColourState) => getScheme(state).dashboard;
export const getEstiloNavigationBar = (state: ColourState) => getScheme(state).navegacao;
export const getCorAbaNavegacao = (state: ColourState) => getScheme(state).navegacao?.corAbaNavegacao;
export const getEstiloTabbar = (state: ColourState) => getScheme(state).tabbar;
export const getLogoWelcomeMobile = (state: ColourState) => getScheme(state).imagensMobile?.logoWelcomeMobile;
export const getLogoLoginMobile = (state: ColourState) => getScheme(state).imagensMobile?.logoLoginMobile;
export const getLogoClienteMobile = (state: ColourState) => getScheme(state).imagensMobile?.logoClienteMobile;
