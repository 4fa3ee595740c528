import { type Fake, kept } from '../device.ts';

interface Options {
  service?: string;
}

const keychainEntries = kept(() => new Map<string, { username: string; password: string }>());

export const fake: Fake = (device) => {
  const entries = keychainEntries(device);
  return {
    turbo: {
      RNKeychainManager: {
        setGenericPasswordForOptions: async ({ service = '' }: Options, username: string, password: string) => {
          entries.set(service, { username, password });
          return { service };
        },
        getGenericPasswordForOptions: async ({ service = '' }: Options) => entries.get(service) ?? false,
        resetGenericPasswordForOptions: async ({ service = '' }: Options) => {
          entries.delete(service);
          return true;
        },
      },
    },
  };
};
