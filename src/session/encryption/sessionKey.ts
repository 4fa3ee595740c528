import { base64 } from '@scure/base';
import { keychain } from '../../platform/keychain';
import { random } from '../../platform/random';

const KEY_BYTES = 32;
const SESSION_KEY_USER = 'sessionKey';
/** 32 bytes in Base64. */
const KEY_FORM = /^[A-Za-z0-9+/]{43}=$/;

/** The key that encrypts the stored session. A secret: it must only be in memory and in the keychain. */
interface SessionKey {
  key: string;
}

/** Stores the key in the application's keychain entry. Gives false if that fails. */
export const saveSecretKey = (userName: string, key: string): Promise<boolean> =>
  keychain.write({ userName, password: key });

export async function generateSecretKey(): Promise<SessionKey> {
  const bytes = random.bytes(KEY_BYTES);
  if (bytes?.length !== KEY_BYTES) throw new Error('Error generating a secure random key buffer');
  const key = base64.encode(bytes);
  if (!key) throw new Error('Error converting secure random key buffer');
  if (!(await saveSecretKey(SESSION_KEY_USER, key))) throw new Error('Error saving a secure random key in keychain');
  return { key };
}

/** The stored key, or a new one if it is missing or damaged. */
export async function getEncryptionKey(): Promise<SessionKey> {
  try {
    const key = (await keychain.read())?.password;
    return key && KEY_FORM.test(key) ? { key } : await generateSecretKey();
  } catch (cause) {
    throw new Error('The session key can be neither read nor created', { cause });
  }
}
