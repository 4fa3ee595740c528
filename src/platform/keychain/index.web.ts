import { playBiometricPrompt } from '../browser/biometricPrompt';
import type { Keychain, KeychainEntry } from './types';

export type { KeychainEntry } from './types';

interface StoredEntry extends KeychainEntry {
  guarded: boolean;
}

const entryOf = (service = '') => `keychain:${service}`;

/** For development only: a page's storage protects nothing. */
export const keychain: Keychain = {
  write: async (entry, service, protection) => {
    const stored: StoredEntry = { ...entry, guarded: Boolean(protection?.biometrics) };
    localStorage.setItem(entryOf(service), JSON.stringify(stored));
    return true;
  },
  read: async (service, prompt) => {
    const text = localStorage.getItem(entryOf(service));
    if (text === null) return null;
    const { guarded, userName, password }: StoredEntry = JSON.parse(text);
    if (guarded) await playBiometricPrompt(prompt?.title ?? 'Desbloquear');
    return { userName, password };
  },
  remove: async (service) => {
    localStorage.removeItem(entryOf(service));
    return true;
  },
};
