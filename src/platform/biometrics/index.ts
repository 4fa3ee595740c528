import * as Library from '@sbaiahmed1/react-native-biometrics';
import { codeOf, type FailureCause, PlatformError } from '../failure';
import type { Biometrics, SensorInfo } from './types';

export type { SensorInfo, SignatureAnswer } from './types';

const strong = { biometricStrength: Library.BiometricStrength.Strong };
const cancelLabel = 'Cancelar';

/** The error codes of Android and iOS. */
const causes: Partial<Record<string, FailureCause>> = {
  USER_CANCELED: 'canceled',
  USER_CANCEL: 'canceled',
  USER_FALLBACK: 'canceled',
  SYSTEM_CANCELED: 'canceled',
  SYSTEM_CANCEL: 'canceled',
  BIOMETRIC_TIMEOUT: 'canceled',
  BIOMETRIC_LOCKOUT: 'lockout',
  BIOMETRIC_LOCKOUT_PERMANENT: 'lockout',
  BIOMETRY_LOCKOUT: 'lockout',
  NO_BIOMETRICS_ENROLLED: 'notEnrolled',
  BiometricErrorNoneEnrolled: 'notEnrolled',
  BIOMETRY_NOT_ENROLLED: 'notEnrolled',
};

/** After one of these errors the key can never sign again. */
const lostKey = ['KEY_NOT_FOUND', 'INVALID_KEY_TYPE', 'KEY_ACCESS_FAILED', 'BIOMETRY_CURRENT_SET_CHANGED'];

const kinds: Partial<Record<string, SensorInfo['kind']>> = { FaceID: 'face', TouchID: 'finger' };

/** Some errors only mean that the sensor can't be used. The sensor's own status has the reason. */
async function askSensor() {
  const { errorCode } = await Library.isSensorAvailable(strong);
  return causes[errorCode ?? ''];
}

async function translate(error: unknown): Promise<never> {
  const cause = causes[codeOf(error)] ?? (await askSensor().catch(() => undefined));
  throw cause ? new PlatformError(cause) : error;
}

export const biometrics: Biometrics = {
  sensor: async () => {
    const { biometryType, biometricStrength, ...answer } = await Library.isSensorAvailable(strong);
    // iOS reports a temporarily locked sensor as unavailable.
    const available = answer.available || causes[answer.errorCode ?? ''] === 'lockout';
    return { available, kind: kinds[biometryType ?? ''] ?? 'other', biometricStrength };
  },
  createKey: async (alias) => {
    // Type and strength are given, because Android and iOS have different defaults.
    const creation = Library.createKeys(alias, 'ec256', strong.biometricStrength);
    return (await creation.catch(translate)).publicKey;
  },
  keyIntegrity: async (alias) => {
    const { valid, keyExists } = await Library.validateKeyIntegrity(alias).catch(translate);
    return { valid: Boolean(valid), keyExists: Boolean(keyExists) };
  },
  sign: async (alias, text, { title, subtitle }) => {
    const answer = await Library.verifyKeySignature(alias, text, title, subtitle, cancelLabel).catch(translate);
    const { success, signature, errorCode = '' } = answer;
    if (success) return { success, signature };
    const cause = causes[errorCode];
    if (cause) throw new PlatformError(cause);
    return { success: false, errorCode: lostKey.includes(errorCode) ? 'SIGNATURE_CREATION_FAILED' : errorCode };
  },
  deleteKey: async (alias) => {
    const { success } = await Library.deleteKeys(alias).catch(translate);
    return { success };
  },
  prompt: async (title) => {
    const options = { title, subtitle: '', cancelLabel, disableDeviceFallback: true, ...strong };
    const { success, errorCode } = await Library.authenticateWithOptions(options).catch(translate);
    return { success, errorCode };
  },
};
