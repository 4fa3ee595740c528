import type { setLogoutSuccess } from '../../core/member/slice';
import type { RootState } from '../../core/store';
import { EnumSetupBiometria, type UltimoLogin } from './types';

/** What the member decided about biometrics on this device. It is stored. */
interface BiometriaState {
  data: {
    utilizaBiometria: EnumSetupBiometria;
    utilizaLoginBiometria: EnumSetupBiometria;
    utilizaBloqueioBiometria: EnumSetupBiometria;
    ultimoLogin: UltimoLogin | null;
    /** The member has answered the invitation. A login by password sets this to false again. */
    conviteUsoBiometria: boolean;
  };
  error: unknown;
  loading: boolean;
}

const { PENDENTE, ATIVO, RECUSADO } = EnumSetupBiometria;

const initialState: BiometriaState = {
  data: {
    utilizaBiometria: PENDENTE,
    utilizaLoginBiometria: PENDENTE,
    utilizaBloqueioBiometria: PENDENTE,
    ultimoLogin: null,
    conviteUsoBiometria: true,
  },
  error: false,
  loading: false,
};

export const setAtivarLoginBiometria = (payload: UltimoLogin) =>
  ({ type: 'BIOMETRIA:ATIVAR-LOGIN-BIOMETRIA', payload }) as const;
export const setAtivarBloqueioBiometria = () => ({ type: 'BIOMETRIA:ATIVAR-BLOQUEIO-BIOMETRIA' }) as const;
export const setDesativarLoginBiometria = () => ({ type: 'BIOMETRIA:DESATIVAR-LOGIN-BIOMETRIA' }) as const;
export const setDesativarBloqueioBiometria = () => ({ type: 'BIOMETRIA:DESATIVAR-BLOQUEIO-BIOMETRIA' }) as const;
export const setConviteUsobiometria = () => ({ type: 'BIOMETRIA:CONVITE-BIOMETRIA' }) as const;
export const setErrorBiometria = (payload: unknown) => ({ type: 'BIOMETRIA:ERROR', payload }) as const;
export const clearBiometria = () => ({ type: 'BIOMETRIA:CLEAR' }) as const;
export const setAtivarBiometria = (payload: UltimoLogin) => ({ type: 'BIOMETRIA:ATIVAR_BIOMETRIA', payload }) as const;
export const setDesativarBiometria = () => ({ type: 'BIOMETRIA:DESATIVAR_BIOMETRIA' }) as const;

type BiometriaAction = ReturnType<
  | typeof setAtivarLoginBiometria
  | typeof setAtivarBloqueioBiometria
  | typeof setDesativarLoginBiometria
  | typeof setDesativarBloqueioBiometria
  | typeof setConviteUsobiometria
  | typeof setErrorBiometria
  | typeof clearBiometria
  | typeof setAtivarBiometria
  | typeof setDesativarBiometria
  | typeof setLogoutSuccess
>;

function changesOf(action: BiometriaAction, data: BiometriaState['data']): Partial<BiometriaState['data']> | undefined {
  switch (action.type) {
    case 'LOGOUT_SUCCESS':
      // Only the lock screen uses the last login, so it is removed if biometrics is off.
      return data.utilizaBiometria === ATIVO ? undefined : { ultimoLogin: null };
    case 'BIOMETRIA:ATIVAR-LOGIN-BIOMETRIA':
      return { utilizaLoginBiometria: ATIVO, ultimoLogin: action.payload };
    case 'BIOMETRIA:ATIVAR-BLOQUEIO-BIOMETRIA':
      return { utilizaBloqueioBiometria: ATIVO };
    case 'BIOMETRIA:DESATIVAR-LOGIN-BIOMETRIA':
      return { utilizaLoginBiometria: RECUSADO, ultimoLogin: null };
    case 'BIOMETRIA:DESATIVAR-BLOQUEIO-BIOMETRIA':
      return { utilizaBloqueioBiometria: RECUSADO };
    case 'BIOMETRIA:CONVITE-BIOMETRIA':
      return { conviteUsoBiometria: true };
    case 'BIOMETRIA:CLEAR':
      return {
        utilizaBiometria: PENDENTE,
        utilizaLoginBiometria: PENDENTE,
        utilizaBloqueioBiometria: PENDENTE,
        conviteUsoBiometria: false,
      };
    case 'BIOMETRIA:ATIVAR_BIOMETRIA':
      return { utilizaBiometria: ATIVO, ultimoLogin: action.payload, conviteUsoBiometria: true };
    case 'BIOMETRIA:DESATIVAR_BIOMETRIA':
      return { utilizaBiometria: RECUSADO, ultimoLogin: null };
  }
}

export function biometriaReducer(state = initialState, action: BiometriaAction): BiometriaState {
  if (action.type === 'BIOMETRIA:ERROR') return { ...state, error: action.payload, loading: false };
  const changes = changesOf(action, state.data);
  return changes ? { data: { ...state.data, ...changes }, error: false, loading: false } : state;
}

type BiometriaRootState = Partial<Pick<RootState, 'biometria'>>;

/** @public */
export const getUtilizaLoginBiometria = (state: BiometriaRootState) => state.biometria?.data.utilizaLoginBiometria;
/** @public */
export const getUtilizaBloqueioBiometria = (state: BiometriaRootState) =>
  state.biometria?.data.utilizaBloqueioBiometria;
export const getUltimoLogin = (state: BiometriaRootState) => state.biometria?.data.ultimoLogin;
export const getConviteUsoBiometria = (state: BiometriaRootState) => state.biometria?.data.conviteUsoBiometria;
export const getUtilizaBiometria = (state: BiometriaRootState) => state.biometria?.data.utilizaBiometria;
