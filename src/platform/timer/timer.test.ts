/*
 * Checks on a fake clock how `timer.repeat` copes with sleep and with a clock that is set back.
 */
import { timer } from './timer';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('calls that were due while the application slept are made up for, until the timer is ended', () => {
  let calls = 0;
  const end = timer.repeat(1000, () => {
    calls++;
    if (calls === 8) end();
  });
  jest.advanceTimersByTime(3000);
  expect(calls).toBe(3);

  // Moves the clock without running timers, as sleep does. The next tick finds 4 seconds gone and
  // makes 4 calls: 3 + 4 = 7.
  jest.setSystemTime(Date.now() + 3000);
  jest.advanceTimersByTime(1000);
  expect(calls).toBe(7);

  // Now 61 calls are due, but the eighth ends the timer amid them.
  jest.setSystemTime(Date.now() + 60000);
  jest.advanceTimersByTime(5000);
  expect(calls).toBe(8);
});

test('the timer goes on when the clock is set back', () => {
  let calls = 0;
  const end = timer.repeat(1000, () => calls++);
  // The next tick finds negative time gone, which still counts as one call.
  jest.setSystemTime(Date.now() - 3600000);
  jest.advanceTimersByTime(2000);
  expect(calls).toBe(2);
  end();
});
