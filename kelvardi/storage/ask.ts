import type { Credencial } from '../client';
import type { Address } from './address';
import { sign, type Unsigned } from './sign';

/** A larger difference means a wrong clock, not just a slow answer. The storage accepts a quarter of an hour. */
const WRONG_CLOCK_MS = 5 * 60_000;

/** How far the storage's clock is ahead of the phone's. Zero until the storage refuses a request for its time. */
let ahead = 0;

interface Answer {
  status: number;
  /** Names in lower case. */
  headers: Record<string, unknown>;
}

/**
 * Signs and sends a request. If it is refused because the phone's clock is wrong, sends it again with the storage's
 * time.
 */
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

/** Waits before a repeat. Gives false if the repeat is no longer wanted. */
export type Pause = (milliseconds: number) => Promise<boolean>;

/** Most lost connections are back after the first pause; all three together are longer than a short tunnel. */
const PAUSES_MS = [2000, 5000, 10_000];

/** Repeats `ask` while it gets no answer. An error status is an answer, and isn't repeated. */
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
