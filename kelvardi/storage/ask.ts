import type { Credencial } from '../client';
import type { Address } from './address';
import { sign, type Unsigned } from './sign';

/** Far below the quarter of an hour that the storage allows, and far above what a slow answer makes. */
const WRONG_CLOCK_MS = 5 * 60_000;

/** How far the storage's clock is ahead of the phone's. Zero until a refusal shows more. */
let ahead = 0;

interface Answer {
  status: number;
  /** Names in lower case. */
  headers: Record<string, unknown>;
}

/** Signs a request and sends it. One that is refused while the phone's clock is wrong goes again with the right time. */
export async function ask<Answered extends Answer>(
  credencial: Credencial,
  address: Address,
  request: Unsigned,
  send: (headers: Record<string, string>) => Promise<Answered>,
): Promise<Answered> {
  const assumed = ahead;
  const signAndSend = async () => send(await sign(credencial, address, request, new Date(Date.now() + ahead)));
  const answer = await signAndSend();
  const found = Date.parse(String(answer.headers.date)) - Date.now();
  if (answer.status !== 403 || !(Math.abs(found - assumed) > WRONG_CLOCK_MS)) return answer;
  ahead = found;
  return signAndSend();
}
