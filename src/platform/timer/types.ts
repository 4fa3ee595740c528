export interface Timer {
  /**
   * Calls back every `interval` milliseconds, also for the time that the phone kept the application asleep: those
   * calls follow together when it wakes. The returned function ends the timer.
   */
  repeat(interval: number, callback: () => void): () => void;
}
