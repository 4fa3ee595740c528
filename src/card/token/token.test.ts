import { createTokenCycle, firstState } from './cycle';
import { generateToken, TimeRemaining } from './generateToken';

// "12345678901234567890", repeated to the length of each hash.
const twenty = 'GEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQ';
const seeds: Record<string, string> = {
  sha1: twenty,
  SHA256: `${twenty}GEZDGNBVGY3TQOJQGEZA`,
  sha512: `${twenty.repeat(3)}GEZDGNA`,
};
const recipe = { secret: twenty, algoritmo: 'sha1', periodo: '30', digitos: '8', enconding: 'hex', epoch: 59_000 };

test.each([
  ['sha1', 59, '94287082'],
  ['sha1', 1111111109, '07081804'],
  ['SHA256', 1234567890, '91819424'],
  ['sha512', 20000000000, '47863826'],
])('RFC 6238: %s at %d', (algoritmo, seconds, token) => {
  expect(generateToken({ ...recipe, secret: seeds[algoritmo], algoritmo, epoch: seconds * 1000 })).toBe(token);
});

test.each([
  // The seed is the bytes C1 42.
  ['ascii', 'IFBA'], // 41 42
  ['utf8', '56732QQ'], // EF BF BD 42
  ['latin1', 'YFBA'],
  ['base64', 'YFBA'],
  ['unknown', 'YFBA'],
])('the key written and read back as %s', (enconding, secret) => {
  expect(generateToken({ ...recipe, secret: 'YFBA', enconding })).toBe(generateToken({ ...recipe, secret }));
});

test.each([{ secret: '' }, { periodo: undefined }, { digitos: 'seis' }, { algoritmo: 'md0' }])(
  'no token with %j',
  (fault) => expect(() => generateToken({ ...recipe, ...fault })).toThrow(),
);

test('the remaining seconds go from the whole period down to 1, never to 0', () => {
  expect([60_000, 89_999].map((epoch) => TimeRemaining(epoch, 30))).toEqual([30, 1]);
});

describe('the cycle', () => {
  beforeEach(() => jest.useFakeTimers({ now: 3_000_000 }));
  afterEach(() => jest.useRealTimers());

  /** The token of each period is the period's number. */
  function start(getTime: () => Promise<number>, endsAt?: number) {
    const state = { ...firstState };
    const logged: string[] = [];
    const cycle = createTokenCycle({
      timeService: { getTime, isOnline: true },
      endsAt,
      period: 30,
      makeToken: (epoch) => `${Math.floor(epoch / 30_000)}`,
      onChange: (change) => Object.assign(state, change),
      onToken: ({ token }) => logged.push(token),
      onFailure: () => {},
    });
    cycle.run();
    return { state, logged, ...cycle };
  }

  test("three failed queries, half a second apart, then the phone's clock", async () => {
    const getTime = jest.fn().mockRejectedValue(new Error('silence'));
    const { state } = start(getTime, 3_020_000);
    await jest.advanceTimersByTimeAsync(999);
    // Meanwhile the earlier cycle's token stays valid.
    expect(state).toMatchObject({ token: '', isOnline: true, endsAt: 3_020_000 });
    await jest.advanceTimersByTimeAsync(1);
    expect(state).toMatchObject({ token: '100', isOnline: false, endsAt: 3_030_000 });
    expect(getTime).toHaveBeenCalledTimes(3);
  });

  test('if a new period begins between the two readings of the time, the token is that of the new period', async () => {
    const { state } = start(jest.fn().mockResolvedValueOnce(29_990).mockResolvedValue(30_010));
    await jest.advanceTimersByTimeAsync(0);
    expect(state).toMatchObject({ token: '1', endsAt: 3_029_990 });
  });

  test('the late answer to an earlier run changes nothing', async () => {
    const late = new Promise((resolve) => setTimeout(resolve, 3000, 0));
    const { state, logged, run } = start(jest.fn().mockReturnValueOnce(late).mockResolvedValue(60_000));
    run();
    await jest.advanceTimersByTimeAsync(4000);
    expect([state.token, logged]).toEqual(['2', ['2']]);
  });

  test.each([
    ['an hour asleep', 6_600_000, '220'],
    ['a clock that is set back', 600_000, '20'],
  ])('after %s one run makes a new token, and the old one is not valid meanwhile', async (_, now, next) => {
    const getTime = jest.fn(async () => Date.now());
    const { state, logged, runIfOver } = start(getTime);
    await jest.advanceTimersByTimeAsync(29_000);
    runIfOver();
    jest.setSystemTime(now);
    runIfOver();
    runIfOver();
    expect(state.endsAt).toBeUndefined();
    await jest.advanceTimersByTimeAsync(0);
    expect(logged).toEqual(['100', next]);
    expect(getTime).toHaveBeenCalledTimes(4);
  });

  test('a closed screen makes no further attempts', async () => {
    const getTime = jest.fn().mockRejectedValue(new Error('silence'));
    const { stop } = start(getTime);
    await jest.advanceTimersByTimeAsync(100);
    stop();
    await jest.advanceTimersByTimeAsync(2000);
    expect(getTime).toHaveBeenCalledTimes(1);
  });
});
