import type { TransferProgress } from '../../src/platform/transfer';
import { findDoc, store, updateDoc } from '../store';

const PAUSE_MS = 100;

/** Clears the measurements of an earlier transfer. */
export const unmeasured = { charged: undefined, chargedAt: undefined, speed: undefined, time: undefined };

const whole = (value: number) => (Number.isFinite(value) ? Math.trunc(value) : undefined);

/**
 * Records the progress, at most ten times a second. Skips the report of 100%, since the end of the transfer follows it.
 */
export function runCallback({ event: { loaded, total }, key }: { event: TransferProgress; key: string }) {
  const doc = findDoc(key);
  if (!doc || loaded === total) return;
  const { charged = Number.NaN, chargedAt = Number.NaN } = doc;
  const now = Date.now();
  if (Math.abs(now - chargedAt) < PAUSE_MS) return;
  const speed = ((loaded - charged) * 1000) / (now - chargedAt);
  const time = whole((total - loaded) / speed);
  store.dispatch(
    updateDoc({ key, progress: loaded / total, charged: loaded, chargedAt: now, speed: whole(speed), time }),
  );
}
