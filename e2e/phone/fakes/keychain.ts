import { type Fake, kept } from '../device.ts';

interface Options {
  service?: string;
}

/** While it fails nothing can be read. */
export const keychain = kept(() => ({
  fails: false,
  entries: new Map<string, { username: string; password: string }>(),
}));

export const fake: Fake = (device, native) => {
  const state = keychain(device);
  const { entries } = state;
  return {
    turbo: {
      RNKeychainManager: {
        setGenericPasswordForOptions: async ({ service = '' }: Options, username: string, password: string) => {
          entries.set(service, { username, password });
          return { service };
        },
        getGenericPasswordForOptions: async ({ service = '' }: Options) => {
          if (state.fails) throw native.error('E_UNKNOWN_ERROR');
          return entries.get(service) ?? false;
        },
        resetGenericPasswordForOptions: async ({ service = '' }: Options) => {
          entries.delete(service);
          return true;
        },
      },
    },
  };
};
