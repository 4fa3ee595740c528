import { type Fake, kept, sendsEvents } from '../device.ts';

const keys = kept(() => new Set<string>());

/** Some Android phones tell of the finger before they unlock its key. While `isLate` is true, it stays locked. */
export const unlocking = kept(() => ({ isLate: false }));

/** A phone whose sensor always recognises the member. */
export const fake: Fake = (device) => ({
  turbo: {
    ReactNativeBiometrics: {
      ...sendsEvents,
      isSensorAvailable: async () => ({ available: true, biometricStrength: 'strong' }),
      authenticateWithOptions: async () => ({ success: true }),
      createKeys: async (alias: string) => {
        keys(device).add(alias);
        return { publicKey: 'public-key' };
      },
      verifyKeySignature: async (alias: string) => {
        if (!keys(device).has(alias)) return { success: false, errorCode: 'KEY_NOT_FOUND' };
        if (unlocking(device).isLate) return { success: false, errorCode: 'KEY_USER_NOT_AUTHENTICATED' };
        return { success: true, signature: 'signature' };
      },
      deleteKeys: async (alias: string) => ({ success: keys(device).delete(alias) }),
    },
  },
});
