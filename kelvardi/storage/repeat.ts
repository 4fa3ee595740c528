/** Waits before a repeat. False when it is no longer wanted. */
export type Pause = (milliseconds: number) => Promise<boolean>;

/** Together they outlast a short tunnel, and most breaks are over after the first. */
const PAUSES_MS = [2000, 5000, 10_000];

/** Asks again while no answer comes, and `ask` so rejects. An answer is never asked for again, whatever it says. */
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
