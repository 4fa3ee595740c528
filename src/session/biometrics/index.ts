export { Biometria } from './Biometria';
export { disableBiometria } from './operations';
export { biometricErrorCodes, EnumBiometricSessionStatus, EnumSetupBiometria } from './types';
export { useBiometrics } from './useBiometrics';
