import type { RootState } from '../store';

/** The operator application that this installation belongs to. */
interface BundleConfiguracaoState {
  bundle: string | null;
  error: string | null;
  loading: boolean;
}

const initialState: BundleConfiguracaoState = { bundle: null, error: null, loading: false };

export const fetchBundleConfiguracao = () => ({ type: 'FETCH_BUNDLE_CONFIGURACAO' }) as const;
export const fetchBundleConfiguracaoSuccess = (bundle: string) =>
  ({ type: 'FETCH_BUNDLE_CONFIGURACAO_SUCCESS', payload: bundle }) as const;
export const fetchBundleConfiguracaoError = (message: string) =>
  ({ type: 'FETCH_BUNDLE_CONFIGURACAO_ERROR', payload: message }) as const;

type BundleAction = ReturnType<
  typeof fetchBundleConfiguracao | typeof fetchBundleConfiguracaoSuccess | typeof fetchBundleConfiguracaoError
>;

export function bundleConfiguracaoReducer(state = initialState, action: BundleAction): BundleConfiguracaoState {
  switch (action.type) {
    case 'FETCH_BUNDLE_CONFIGURACAO':
      return { ...state, error: null, loading: true };
    case 'FETCH_BUNDLE_CONFIGURACAO_SUCCESS':
      return { bundle: action.payload, error: null, loading: false };
    case 'FETCH_BUNDLE_CONFIGURACAO_ERROR':
      return { ...state, error: action.payload, loading: false };
    default:
      return state;
  }
}

export const getBundleConfiguracao = (state: RootState) => state.bundleConfiguracao.bundle;
export const getLoadingBundleConfiguracao = (state: RootState) => state.bundleConfiguracao.loading;
/** @public */
export const getErrorBundleConfiguracao = (state: RootState) => state.bundleConfiguracao.error;
export const hasValidBundleConfiguracao = (bundle: string | null | undefined) => Boolean(bundle);
