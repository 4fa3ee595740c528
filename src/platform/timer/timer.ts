import type { Timer } from './types';

/**
 * Phones and browsers hold timers back while the application is out of sight. So the clock decides how many calls are
 * due, and those that were missed are made up for as soon as it runs again.
 */
export const timer: Timer = {
  repeat: (interval, callback) => {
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
