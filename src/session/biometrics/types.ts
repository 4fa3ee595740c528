/** The member's choice about biometrics. */
export const EnumSetupBiometria = { PENDENTE: 1, ATIVO: 2, RECUSADO: 3 } as const;
export type EnumSetupBiometria = (typeof EnumSetupBiometria)[keyof typeof EnumSetupBiometria];

/** Whether the member proved presence in this process. */
export const EnumBiometricSessionStatus = { VALIDO: 1, INVALIDO: 2, PENDENTE: 3 } as const;
export type EnumBiometricSessionStatus = (typeof EnumBiometricSessionStatus)[keyof typeof EnumBiometricSessionStatus];

/** Error codes that callers check. */
export const biometricErrorCodes = {
  USER_CANCELED: 'USER_CANCELED',
  SIGNATURE_CREATION_FAILED: 'SIGNATURE_CREATION_FAILED',
  BIOMETRIC_LOCKOUT: 'BIOMETRIC_LOCKOUT',
  TOKEN_NOT_FOUND: 'TOKEN_NOT_FOUND',
  API_ERR_INVALID_TOKEN: 'ERR_INVALID_TOKEN',
  NOT_ENROLLED: 'NOT_ENROLLED',
  UNKNOWN: 'UNKNOWN',
} as const;

export interface CodedError {
  errorCode?: string;
  message?: string;
  /** The failure as it came, where its cause is unknown. */
  originalError?: unknown;
}

/** The member cancelled or has tried too often. They know this already, so no alert is needed. */
export const endedByMember = ({ errorCode }: CodedError) =>
  errorCode === biometricErrorCodes.USER_CANCELED || errorCode === biometricErrorCodes.BIOMETRIC_LOCKOUT;

/** The result of every biometric operation. Errors are returned, not thrown. */
export type Result<Data> = { data: Data; error: null } | { data: null; error: CodedError };

/** The member for whom biometrics was switched on. */
export interface UltimoLogin {
  chaveUnica?: string;
  nome?: string;
  cpf?: string;
}
