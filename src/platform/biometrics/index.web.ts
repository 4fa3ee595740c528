import { toBase64 } from '../browser/base64';
import { playBiometricPrompt } from '../browser/biometricPrompt';
import { toDerSignature } from './derSignature';
import type { Biometrics } from './types';

export type { SensorInfo, SignatureAnswer } from './types';

const algorithm = { name: 'ECDSA', namedCurve: 'P-256', hash: 'SHA-256' };
const entryOf = (alias: string) => `biometrics:${alias}`;

function readKey(alias: string): Promise<CryptoKey> | undefined {
  const stored = localStorage.getItem(entryOf(alias));
  return stored === null ? undefined : crypto.subtle.importKey('jwk', JSON.parse(stored), algorithm, false, ['sign']);
}

/** For development only: a page's storage protects no key. */
export const biometrics: Biometrics = {
  sensor: async () => ({ available: true, kind: 'finger', biometricStrength: 'strong' }),
  createKey: async (alias) => {
    const { privateKey, publicKey } = await crypto.subtle.generateKey(algorithm, true, ['sign', 'verify']);
    localStorage.setItem(entryOf(alias), JSON.stringify(await crypto.subtle.exportKey('jwk', privateKey)));
    return toBase64(await crypto.subtle.exportKey('spki', publicKey));
  },
  keyIntegrity: async (alias) => {
    const keyExists = localStorage.getItem(entryOf(alias)) !== null;
    return { valid: keyExists, keyExists };
  },
  sign: async (alias, text, { title }) => {
    const key = await readKey(alias);
    if (!key) return { success: false, errorCode: 'SIGNATURE_CREATION_FAILED' };
    await playBiometricPrompt(title);
    const signature = await crypto.subtle.sign(algorithm, key, new TextEncoder().encode(text));
    return { success: true, signature: toBase64(toDerSignature(new Uint8Array(signature))) };
  },
  deleteKey: async (alias) => {
    localStorage.removeItem(entryOf(alias));
    return { success: true };
  },
  prompt: async (title) => {
    await playBiometricPrompt(title);
    return { success: true };
  },
};
