/*
 * Imitates the phones' keychain with JSON in the page's `localStorage`. Writing saves a flag
 * beside the entry that says whether it is guarded, and reading obeys that flag by playing a
 * biometric prompt before it gives the entry out.
 */
import { playBiometricPrompt } from '../browser/biometricPrompt';
import type { Keychain, KeychainEntry } from './types';

export type { KeychainEntry } from './types';

interface StoredEntry extends KeychainEntry {
  guarded: boolean;
}

const entryOf = (service = '') => `keychain:${service}`;

/** An entry that can't be read any more counts as gone, as on phones. */
function readEntry(service?: string): StoredEntry | null {
  try {
    // A missing item becomes the text "null", which parses to null like any other absence.
    return JSON.parse(localStorage.getItem(entryOf(service)) ?? 'null');
  } catch {
    return null;
  }
}

/** For development only: a page's storage protects nothing. */
export const keychain: Keychain = {
  write: async (entry, service, protection) => {
    const stored: StoredEntry = { ...entry, guarded: Boolean(protection?.biometrics) };
    localStorage.setItem(entryOf(service), JSON.stringify(stored));
    return true;
  },
  read: async (service, prompt) => {
    const entry = readEntry(service);
    if (!entry) return null;
    const { guarded, userName, password } = entry;
    // The stored flag decides, not the caller: a prompt passed for an unguarded entry is ignored.
    // If the played prompt rejects, so does the reading.
    if (guarded) await playBiometricPrompt(prompt?.title ?? 'Desbloquear');
    return { userName, password };
  },
  remove: async (service) => {
    // Also answers true when there was no entry.
    localStorage.removeItem(entryOf(service));
    return true;
  },
};
