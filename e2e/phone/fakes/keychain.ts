import { type Fake, kept } from '../device.ts';

interface Options {
  service?: string;
  accessControl?: string;
  storage?: string;
}

interface Entry {
  username: string;
  password: string;
  /** How many fingers were enrolled when the entry was written, if only those may open it. */
  fingers?: number;
}

/** While `fails` is true, nothing can be read. */
export const keychain = kept(() => ({ fails: false, fingers: 1, entries: new Map<string, Entry>() }));

export const fake: Fake = (device, native) => {
  const state = keychain(device);
  const { entries } = state;
  const isForTheseFingers = ({ accessControl, storage }: Options) =>
    device.os === 'ios' ? accessControl === 'BiometryCurrentSet' : storage === 'KeystoreAESGCM';
  return {
    turbo: {
      RNKeychainManager: {
        setGenericPasswordForOptions: async (options: Options, username: string, password: string) => {
          const { service = '' } = options;
          entries.set(service, { username, password, fingers: isForTheseFingers(options) ? state.fingers : undefined });
          return { service };
        },
        getGenericPasswordForOptions: async ({ service = '' }: Options) => {
          if (state.fails) throw native.error('E_UNKNOWN_ERROR');
          const { fingers = state.fingers, ...entry } = entries.get(service) ?? {};
          if (fingers !== state.fingers && device.os === 'android') throw native.error('E_AUTH_INVALIDATED');
          return entries.has(service) && fingers === state.fingers && entry;
        },
        resetGenericPasswordForOptions: async ({ service = '' }: Options) => {
          entries.delete(service);
          return true;
        },
      },
    },
  };
};
