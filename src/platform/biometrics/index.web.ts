import { toBase64 } from '../browser/base64';
import { playBiometricPrompt } from '../browser/biometricPrompt';
import type { Biometrics } from './types';

export type { SensorInfo, SignatureAnswer } from './types';

const algorithm = { name: 'ECDSA', namedCurve: 'P-256', hash: 'SHA-256' };
const entryOf = (alias: string) => `biometrics:${alias}`;

function readKey(alias: string): Promise<CryptoKey> | undefined {
  const stored = localStorage.getItem(entryOf(alias));
  return stored === null ? undefined : crypto.subtle.importKey('jwk', JSON.parse(stored), algorithm, false, ['sign']);
}

/** A positive DER integer: no needless zero in front, but one where the first bit would make it negative. */
function toInteger(bytes: Uint8Array): number[] {
  const digits = [...bytes];
  while (digits.length > 1 && digits[0] === 0) digits.shift();
  if ((digits[0] ?? 0) > 0x7f) digits.unshift(0);
  return [0x02, digits.length, ...digits];
}

/** Browsers write a P-256 signature as two plain numbers of 32 bytes; phones and servers write it in DER. */
function toDerSignature(signature: Uint8Array): Uint8Array {
  const numbers = [...toInteger(signature.subarray(0, 32)), ...toInteger(signature.subarray(32))];
  return Uint8Array.from([0x30, numbers.length, ...numbers]);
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
