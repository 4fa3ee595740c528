export { Biometria } from './Biometria';
export { disableBiometria, runsAsAndroid } from './operations';
export { EnumSetupBiometria, endedByMember } from './types';
export { useBiometrics } from './useBiometrics';
