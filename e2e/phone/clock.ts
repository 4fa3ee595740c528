import { setImmediate } from 'node:timers/promises';

type Task = (...values: unknown[]) => void;

interface Timer {
  task: () => void;
  at: number;
  every?: number;
}

const FRAME_MS = 16;
const LONGEST_STEP_MS = 50;

/** The phone's time. It passes only while a step waits, without taking as long, and stands still during a request. */
export class Clock {
  now = Date.now();
  #timers = new Map<number, Timer>();
  #lastId = 0;
  #pending = new Set<Promise<unknown>>();

  after(delay: number, task: () => void, repeats = false): number {
    const span = Math.max(1, Number(delay) || 0);
    this.#timers.set(++this.#lastId, { task, at: this.now + span, every: repeats ? span : undefined });
    return this.#lastId;
  }

  cancel(id: number): void {
    this.#timers.delete(id);
  }

  /** Stops the time until work outside the phone is done. */
  holdFor<Result>(work: Promise<Result>): Promise<Result> {
    const forget = () => this.#pending.delete(ended);
    const ended: Promise<unknown> = work.then(forget, forget);
    this.#pending.add(ended);
    return work;
  }

  /** Waits until the application has nothing left to do at this moment. */
  async settle(): Promise<void> {
    do {
      await Promise.all(this.#pending);
      await setImmediate();
    } while (this.#pending.size > 0);
  }

  /** Runs the next timer, or lets a moment pass where none is near. */
  async step(): Promise<void> {
    const limit = this.now + LONGEST_STEP_MS;
    const [next] = [...this.#timers].filter(([, { at }]) => at <= limit).sort(([, a], [, b]) => a.at - b.at);
    this.now = next ? Math.max(this.now, next[1].at) : limit;
    if (next) this.#ring(...next);
    await this.settle();
  }

  #ring(id: number, timer: Timer) {
    if (timer.every) timer.at = this.now + timer.every;
    else this.#timers.delete(id);
    timer.task();
  }

  /** The timers that a phone gives to its script. They end with the process, as `clear` plays it. */
  globals(uptime: () => number) {
    const cancel = (id: number) => this.cancel(id);
    return {
      setTimeout: (task: Task, delay = 0, ...values: unknown[]) => this.after(delay, () => task(...values)),
      setInterval: (task: Task, delay = 0, ...values: unknown[]) => this.after(delay, () => task(...values), true),
      requestAnimationFrame: (task: Task) => this.after(FRAME_MS, () => task(uptime())),
      clearTimeout: cancel,
      clearInterval: cancel,
      cancelAnimationFrame: cancel,
    };
  }

  clear(): void {
    this.#timers.clear();
  }
}
