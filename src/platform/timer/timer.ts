export const timer = {
  /**
   * Calls back every `interval` milliseconds. Phones and browsers stop timers while the application is in the
   * background; the calls that were due meanwhile follow all at once when it returns. The returned function ends the
   * timer.
   */
  repeat(interval: number, callback: () => void): () => void {
    let last = Date.now();
    let running = true;
    const tick = () => {
      const due = Math.max(1, Math.floor((Date.now() - last) / interval));
      last = due > 1 ? last + due * interval : Date.now();
      for (let call = 0; call < due && running; call++) callback();
    };
    const id = setInterval(tick, interval);
    return () => {
      running = false;
      clearInterval(id);
    };
  },
};
