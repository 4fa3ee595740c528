import { newDateTime } from '../../core/helpers/dates';
import type { RootState } from '../../core/store';
import { EnumBiometricSessionStatus } from './types';

/** Whether the member proved presence in this process. */
interface BiometricSessionState {
  data: {
    biometricSessionStatus: EnumBiometricSessionStatus;
    /** Epoch milliseconds. */
    updatedAt: number | null;
  };
  error: unknown;
  loading: boolean;
}

const initialState: BiometricSessionState = {
  data: { biometricSessionStatus: EnumBiometricSessionStatus.PENDENTE, updatedAt: null },
  error: false,
  loading: false,
};

export const updateBiometricSession = (payload: EnumBiometricSessionStatus) =>
  ({ type: 'BIOMETRIC_SESSION:UPDATE', payload }) as const;
export const clearBiometricSession = () => ({ type: 'BIOMETRIC_SESSION: CLEAR' }) as const;

type BiometricSessionAction =
  | ReturnType<typeof updateBiometricSession | typeof clearBiometricSession>
  | { type: 'BIOMETRIC_SESSION:ERROR'; payload: unknown };

export function biometricSessionReducer(state = initialState, action: BiometricSessionAction): BiometricSessionState {
  switch (action.type) {
    case 'BIOMETRIC_SESSION:UPDATE':
      return {
        data: { biometricSessionStatus: action.payload, updatedAt: newDateTime() },
        error: false,
        loading: false,
      };
    case 'BIOMETRIC_SESSION: CLEAR':
      return initialState;
    case 'BIOMETRIC_SESSION:ERROR':
      return { ...state, error: action.payload, loading: false };
    default:
      return state;
  }
}

export const getStatusBiometricSession = (state: RootState) => state.biometricSession.data.biometricSessionStatus;
/** @public */
export const getUpdatedDateBiometricSession = (state: RootState) => state.biometricSession.data.updatedAt;
