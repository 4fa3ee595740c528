import { type Fake, sendsEvents } from '../device.ts';

/** A phone with a sensor, on which no key has been made. */
export const fake: Fake = () => ({
  turbo: {
    ReactNativeBiometrics: {
      ...sendsEvents,
      isSensorAvailable: async () => ({ available: true, biometricStrength: 'strong' }),
      deleteKeys: async () => ({ success: true }),
    },
  },
});
