import { TimeRemaining } from './generateToken';

const ATTEMPTS = 3;
const RETRY_MS = 500;

export interface TimeService {
  getTime: () => Promise<number>;
  /** False if it is the phone's own clock. */
  isOnline: boolean;
}

export const deviceClock: TimeService = { getTime: async () => Date.now(), isOnline: false };

interface TokenState {
  token: string;
  /** When the token runs out, by the phone's clock. Unset while there is no valid one. */
  endsAt?: number;
  /** The current run has not made its token yet. */
  running: boolean;
  /** No token could be made, not even with the phone's clock. */
  failed: boolean;
  isOnline: boolean;
}

export const firstState: TokenState = { token: '', running: true, failed: false, isOnline: true };

export interface MadeToken {
  token: string;
  timestamp: number;
  tempoRestante: number;
  utilizouNTPServer: boolean;
}

interface CycleOptions {
  timeService: TimeService;
  /** When the token on the screen runs out. That token stays until this cycle has made its first one. */
  endsAt?: number;
  /** Seconds. */
  period: number;
  makeToken: (epoch: number) => string;
  onChange: (change: Partial<TokenState>) => void;
  onToken: (made: MadeToken) => void;
  onFailure: (error: unknown) => void;
}

/** Makes tokens with the time of `timeService`, or of the phone's clock after three failed attempts. */
export function createTokenCycle({
  timeService,
  period,
  makeToken,
  onChange,
  onToken,
  onFailure,
  ...shown
}: CycleOptions) {
  let source = timeService;
  let attempts = ATTEMPTS;
  let newest = 0;
  let { endsAt } = shown;
  let retry: ReturnType<typeof setTimeout> | undefined;

  const periodMs = period * 1000;
  const periodOf = (epoch: number) => Math.floor(epoch / periodMs);
  const endOf = (epoch: number) => Date.now() + periodMs - (epoch % periodMs);
  /** An end more than a period away means that the phone's clock was set back. */
  const isOver = () => endsAt !== undefined && (Date.now() >= endsAt || Date.now() < endsAt - periodMs);

  /** Cancels the current run. */
  function stop() {
    newest++;
    clearTimeout(retry);
  }

  async function makeAndReport(isNewest: () => boolean) {
    const timestamp = await source.getTime();
    if (!isNewest()) return;
    const token = makeToken(timestamp);
    endsAt = endOf(timestamp);
    onChange({ token, endsAt, running: false, failed: false });

    const now = await source.getTime();
    if (!isNewest()) return;
    onToken({ token, timestamp, tempoRestante: TimeRemaining(now, period), utilizouNTPServer: source.isOnline });
    const isStale = periodOf(now) > periodOf(timestamp);
    endsAt = isStale ? undefined : endOf(now);
    if (isStale) run();
    else onChange({ endsAt });
  }

  function recover(error: unknown) {
    onFailure(error);
    if (attempts === 0) {
      endsAt = undefined;
      return onChange({ token: '', endsAt, failed: true });
    }
    attempts--;
    if (attempts > 0) {
      retry = setTimeout(run, RETRY_MS);
      return;
    }
    source = deviceClock;
    run();
  }

  function run() {
    stop();
    const id = newest;
    const isNewest = () => id === newest;
    if (isOver()) endsAt = undefined;
    onChange({ endsAt, running: true, isOnline: source.isOnline });
    makeAndReport(isNewest).catch((error) => isNewest() && recover(error));
  }

  return {
    run,
    stop,
    /** Several callers may notice that a token has run out, but only one run starts. */
    runIfOver: () => isOver() && run(),
  };
}
