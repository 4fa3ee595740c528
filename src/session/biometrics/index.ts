export { Biometria } from './Biometria';
export { disableBiometria, isAndroid } from './operations';
export { EnumSetupBiometria, endedByMember } from './types';
export { useBiometrics } from './useBiometrics';
