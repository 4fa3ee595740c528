import { type Fake, kept, sendsEvents } from '../device.ts';

const keys = kept(() => new Set<string>());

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
      verifyKeySignature: async (alias: string) =>
        keys(device).has(alias)
          ? { success: true, signature: 'signature' }
          : { success: false, errorCode: 'KEY_NOT_FOUND' },
      deleteKeys: async (alias: string) => ({ success: keys(device).delete(alias) }),
    },
  },
});
