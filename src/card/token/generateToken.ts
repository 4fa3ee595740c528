import { Secret, TOTP } from 'otpauth';

type Recode = (key: Uint8Array) => Uint8Array;

const keep: Recode = (key) => key;

/**
 * What is left of a key after it was written as text in an encoding and read back. The server does the same to its
 * copy.
 */
const enumEncondings = new Map<string | undefined, Recode>([
  ['ascii', (key) => key.map((byte) => byte & 0x7f)],
  ['base64', keep],
  ['hex', keep],
  ['latin1', keep],
  ['utf8', (key) => new TextEncoder().encode(new TextDecoder('utf-8', { ignoreBOM: true }).decode(key))],
]);

interface PedidoToken {
  /** The seed, in Base32. */
  secret: string;
  algoritmo?: string;
  periodo?: string | number;
  digitos?: string | number;
  enconding?: string;
  /** Milliseconds since 1970. */
  epoch: number;
}

/** The one-time password of RFC 6238. Throws if no server would accept the token. */
export function generateToken({ secret, algoritmo, periodo, digitos, enconding, epoch }: PedidoToken): string {
  const recode = enumEncondings.get(enconding) ?? keep;
  const key = recode(Secret.fromBase32(secret).bytes);
  const period = Number(periodo);
  const digits = Number(digitos);
  if (key.length === 0) throw new Error('The card has no seed.');
  if (!(period > 0 && digits > 0)) throw new Error('The token has no period or no digits.');
  const { buffer } = Uint8Array.from(key);
  return TOTP.generate({ secret: new Secret({ buffer }), algorithm: algoritmo, period, digits, timestamp: epoch });
}

/** Whole seconds until the period ends: never 0. */
export const TimeRemaining = (epoch: number, periodo: number) => periodo - (Math.floor(epoch / 1000) % periodo);
