import { keepEqual } from '../helpers/keepEqual';
import type { ConfiguracaoGeral, Funcionalidade, ResponseApi, Talvez } from '../types';

/** The operator's general configuration as last loaded. */
interface ConfiguradorState {
  data: ConfiguracaoGeral;
  /** The failed response if the first load failed, only its message if a refresh failed. */
  error: false | Partial<ResponseApi> | string;
  loading: boolean;
}

const initialState: ConfiguradorState = { data: {}, error: false, loading: false };

export const setConfig = (payload: object = {}) => ({ type: 'SET_CONFIG_SAGA', payload }) as const;
/** Calls `onEnd` once the newest configuration is there or has failed, also if another load has taken over by then. */
export const updateConfig = (payload: { onEnd?: () => void } = {}) =>
  ({ type: 'UPDATE_CONFIG_SAGA', payload }) as const;
export const setConfigLoading = (loading: boolean) => ({ type: 'SET_CONFIG_LOADING', payload: loading }) as const;
export const setConfigSuccess = (data: ConfiguracaoGeral) => ({ type: 'SET_CONFIG_SUCCESS', payload: data }) as const;
export const setConfigError = (error: Partial<ResponseApi>) => ({ type: 'SET_CONFIG_ERROR', payload: error }) as const;
export const updateConfigSuccess = (data: ConfiguracaoGeral) =>
  ({ type: 'UPDATE_CONFIG_SUCCESS', payload: data }) as const;
export const updateConfigError = (message: string) => ({ type: 'UPDATE_CONFIG_ERROR', payload: message }) as const;
export const clearConfig = () => ({ type: 'CLEAR_CONFIG' }) as const;

type ConfigAction = ReturnType<
  | typeof setConfigLoading
  | typeof setConfigSuccess
  | typeof setConfigError
  | typeof updateConfigSuccess
  | typeof updateConfigError
  | typeof clearConfig
>;

export function configuradorReducer(state = initialState, action: ConfigAction): ConfiguradorState {
  switch (action.type) {
    case 'SET_CONFIG_LOADING':
      return { ...state, loading: action.payload };
    case 'SET_CONFIG_SUCCESS':
    case 'UPDATE_CONFIG_SUCCESS':
      // Most refreshes bring nothing new. Then the data stay the same object, even if the last refresh had failed.
      return keepEqual(state, { data: keepEqual(state.data, action.payload), error: false, loading: false });
    case 'SET_CONFIG_ERROR':
    case 'UPDATE_CONFIG_ERROR':
      return keepEqual(state, { ...state, error: action.payload, loading: false });
    case 'CLEAR_CONFIG':
      return initialState;
    default:
      return state;
  }
}

export const setTabBarOnScreen = (tabBar: Talvez<Funcionalidade[]>) =>
  ({ type: 'TAB_BAR:ON_SCREEN', payload: tabBar ?? null }) as const;

/** The entries from which the tab bar on the screen was built. A newer configuration doesn't change them. */
export const tabBarOnScreenReducer = (
  state: Funcionalidade[] | null = null,
  action: ReturnType<typeof setTabBarOnScreen>,
) => (action.type === 'TAB_BAR:ON_SCREEN' ? action.payload : state);
