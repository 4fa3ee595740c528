import * as Library from 'react-native-keychain';
import { codeOf, type FailureCause, PlatformError } from '../failure';
import type { Keychain, KeychainPrompt, KeychainProtection } from './types';

export type { KeychainEntry } from './types';

const { ACCESS_CONTROL, ACCESSIBLE, ERROR_CODE, STORAGE_TYPE } = Library;

const causes: Partial<Record<string, FailureCause>> = {
  [ERROR_CODE.AUTH_CANCELED]: 'canceled',
  [ERROR_CODE.BIOMETRIC_TIMEOUT]: 'canceled',
  [ERROR_CODE.BIOMETRIC_LOCKOUT]: 'lockout',
  [ERROR_CODE.BIOMETRIC_LOCKOUT_PERMANENT]: 'lockout',
  [ERROR_CODE.BIOMETRIC_NOT_ENROLLED]: 'notEnrolled',
};

/** Throws a `PlatformError` where the cause is known, else the library's own error. */
function translate(error: unknown): never {
  const cause = causes[codeOf(error)];
  throw cause ? new PlatformError(cause) : error;
}

const addressOf = (service?: string) => (service ? { service } : {});

const guard = (prompt?: KeychainPrompt) =>
  prompt ? { accessControl: ACCESS_CONTROL.BIOMETRY_CURRENT_SET, authenticationPrompt: { ...prompt } } : {};

const protect = ({ readable, biometrics }: KeychainProtection): Library.SetOptions => ({
  accessible:
    readable === 'whileUnlocked'
      ? ACCESSIBLE.WHEN_UNLOCKED_THIS_DEVICE_ONLY
      : ACCESSIBLE.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  storage: biometrics ? STORAGE_TYPE.AES_GCM : STORAGE_TYPE.AES_GCM_NO_AUTH,
  ...guard(biometrics),
});

/**
 * Android keeps an entry whose key is lost, as after restoring a backup. Without a biometric check, reading it then
 * fails with a general error.
 */
const isLost = (error: unknown, prompt?: KeychainPrompt): boolean =>
  codeOf(error) === ERROR_CODE.AUTH_INVALIDATED || (!prompt && codeOf(error) === ERROR_CODE.INTERNAL_ERROR);

export const keychain: Keychain = {
  write: async ({ userName, password }, service, protection = {}) => {
    const options = { ...addressOf(service), ...protect(protection) };
    const store = () => Library.setGenericPassword(userName, password, options);
    try {
      return Boolean(
        await store().catch(async (error) => {
          if (codeOf(error) !== ERROR_CODE.AUTH_INVALIDATED) throw error;
          // Android invalidated the old key when the screen lock changed. Writing and removing an entry without a
          // biometric check removes that key, even if the entry itself was gone.
          await Library.setGenericPassword('-', '-', { ...addressOf(service), storage: STORAGE_TYPE.AES_GCM_NO_AUTH });
          await Library.resetGenericPassword(addressOf(service));
          return store();
        }),
      );
    } catch (error) {
      return translate(error);
    }
  },
  read: async (service, prompt) => {
    const open = () => Library.getGenericPassword({ ...addressOf(service), ...guard(prompt) });
    try {
      const entry = await open().catch((error) => (isLost(error, prompt) ? open() : translate(error)));
      return entry ? { userName: entry.username, password: entry.password } : null;
    } catch (error) {
      // An entry that can never be read again is treated as missing.
      if (isLost(error, prompt)) return null;
      throw error;
    }
  },
  remove: (service) => Library.resetGenericPassword(addressOf(service)),
};
