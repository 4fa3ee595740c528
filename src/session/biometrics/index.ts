export { biometricErrorCodes, EnumBiometricSessionStatus, EnumSetupBiometria } from './types';
export { useBiometrics } from './useBiometrics';
