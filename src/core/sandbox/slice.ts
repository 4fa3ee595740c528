import { build } from '../../platform/build';
import type { RootState } from '../store';

/** The operator application that was chosen in the sandbox build. */
interface SandboxState {
  bundle: string | null;
  clientKey: string;
}

const initialState: SandboxState = { bundle: null, clientKey: build.settings.sandboxClientKey };

export const setBundleSandbox = (bundle: string) => ({ type: 'SET_SANDBOX_BUNDLE', payload: bundle }) as const;
export const clearBundleSandbox = () => ({ type: 'CLEAR_SANDBOX' }) as const;

type SandboxAction = ReturnType<typeof setBundleSandbox> | ReturnType<typeof clearBundleSandbox>;

export function sandboxReducer(state = initialState, action: SandboxAction): SandboxState {
  switch (action.type) {
    case 'SET_SANDBOX_BUNDLE':
      return { ...state, bundle: action.payload };
    case 'CLEAR_SANDBOX':
      return { ...state, bundle: null };
    default:
      return state;
  }
}

/** Only the bundle is stored. The client key comes from the build, and may change with a newer one. */
export const selectStoredSandbox = ({ bundle }: SandboxState) => ({ bundle });

export const getBundleSandbox = (state: RootState) => state.sandbox.bundle;
export const getClientKeyFormularioSandbox = (state: RootState) => state.sandbox.clientKey;
