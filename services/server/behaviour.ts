import { type Mode, planOf } from './modes.ts';

/** Which routes answer differently at the moment. */
export class Behaviour {
  readonly names: string[];
  readonly #inForce = new Map<string, { mode: Mode; left: number }>();

  constructor(names: string[]) {
    this.names = names;
  }

  set(name: string, mode: Mode, times = Number.POSITIVE_INFINITY) {
    this.demand(name);
    if (mode === 'normal') this.#inForce.delete(name);
    else this.#inForce.set(name, { mode, left: times });
  }

  /**
   * Throws if there is no such route. Otherwise a test with a misspelt name would conclude that nobody had called the
   * route.
   */
  demand(name: string) {
    if (!this.names.includes(name))
      throw new Error(`There is no route "${name}". There are: ${this.names.join(', ')}.`);
  }

  reset() {
    this.#inForce.clear();
  }

  modeOf(name: string): Mode {
    return this.#inForce.get(name)?.mode ?? 'normal';
  }

  /** How to treat the call that has just arrived. Counts it if the setting is for a number of calls. */
  take(name: string) {
    const entry = this.#inForce.get(name);
    if (!entry) return planOf('normal');
    entry.left -= 1;
    if (entry.left <= 0) this.#inForce.delete(name);
    return planOf(entry.mode);
  }
}
