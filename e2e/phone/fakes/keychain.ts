import { type Fake, kept } from '../device.ts';
import { disk } from './storage.ts';

interface Options {
  service?: string;
  accessible?: string;
  accessControl?: string;
  storage?: string;
}

interface Entry {
  username: string;
  password: string;
  /** How many fingers were enrolled when the entry was written, if only those may open it. */
  fingers?: number;
  /** Whether it can be read while the phone is locked. */
  opensLocked: boolean;
}

/** While `fails` is true, nothing can be read. */
export const keychain = kept(() => ({ fails: false, isLocked: false, fingers: 1, entries: new Map<string, Entry>() }));

export const fake: Fake = (device, native) => {
  const state = keychain(device);
  const { entries } = state;
  const isForTheseFingers = ({ accessControl, storage }: Options) =>
    device.os === 'ios' ? accessControl === 'BiometryCurrentSet' : storage === 'KeystoreAESGCM';
  // Android ignores this option.
  const opensLocked = ({ accessible = '' }: Options) => device.os !== 'ios' || !accessible.includes('WhenUnlocked');
  return {
    turbo: {
      RNKeychainManager: {
        setGenericPasswordForOptions: async (options: Options, username: string, password: string) => {
          if (disk(device).isFull) throw native.error('E_INTERNAL_ERROR');
          const { service = '' } = options;
          const fingers = isForTheseFingers(options) ? state.fingers : undefined;
          // Android encrypts the new entry with the old one's key, unless only one of them needs a finger.
          const { fingers: known = fingers } = entries.get(service) ?? {};
          if (device.os === 'android' && fingers && known !== fingers) throw native.error('E_AUTH_INVALIDATED');
          entries.set(service, { username, password, fingers, opensLocked: opensLocked(options) });
          return { service };
        },
        getGenericPasswordForOptions: async ({ service = '' }: Options) => {
          const { fingers = state.fingers, opensLocked = true, ...entry } = entries.get(service) ?? {};
          if (state.fails || (state.isLocked && !opensLocked)) throw native.error('E_UNKNOWN_ERROR');
          if (fingers !== state.fingers && device.os === 'android') throw native.error('E_AUTH_INVALIDATED');
          return entries.has(service) && fingers === state.fingers && entry;
        },
        resetGenericPasswordForOptions: async ({ service = '' }: Options) => {
          if (disk(device).isFull && entries.has(service)) throw native.error('E_INTERNAL_ERROR');
          entries.delete(service);
          return true;
        },
      },
    },
  };
};
