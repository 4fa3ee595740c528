import type { Credencial } from '../client';
import type { Address } from './address';
import { sign, type Unsigned } from './sign';

/** More than this is a wrong clock, and not just a slow answer. The storage allows a quarter of an hour. */
const WRONG_CLOCK_MS = 5 * 60_000;

/** How far the storage's clock is ahead of the phone's. Zero until a refusal shows more. */
let ahead = 0;

interface Answer {
  status: number;
  /** Names in lower case. */
  headers: Record<string, unknown>;
}

/** Signs and sends a request, and again with the right time if it is refused because the phone's clock is wrong. */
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

/** Waits before a repeat. False when it is no longer wanted. */
export type Pause = (milliseconds: number) => Promise<boolean>;

/** Most lost connections are back after the first pause. All three together outlast a short tunnel. */
const PAUSES_MS = [2000, 5000, 10_000];

/** Repeats `ask` while it rejects for want of an answer. Any answer is final, whatever its status. */
export async function untilAnswered<Answer>(ask: () => Promise<Answer>, pause: Pause): Promise<Answer> {
  for (const milliseconds of PAUSES_MS) {
    try {
      return await ask();
    } catch (failure) {
      if (!(await pause(milliseconds))) throw failure;
    }
  }
  return ask();
}
