/*
 * Sums up the running uploads in one short text; a connection not known to reach the internet
 * takes precedence over the speeds.
 */
import type { NetworkState } from '../../src/platform/network';
import { speedTranferDoc } from '../helpers';
import { statusDoc } from '../status';
import type { DocRecord } from '../types';

const UNSTABLE = 'Conexão instável';

/** How the running uploads are getting on, by their average speed. */
export function connectionText(docs: readonly DocRecord[], { isInternetReachable }: Partial<NetworkState>): string {
  if (!isInternetReachable) return UNSTABLE;
  const speeds = docs
    .filter(({ status }) => status === statusDoc.inProgress)
    .map(({ speed = 0 }) => Math.max(speed, 0));
  // Also keeps `reduce`, which has no initial value, from throwing on an empty list.
  if (speeds.length === 0) return 'CONCLUÍDO';
  const average = speedTranferDoc(speeds.reduce((sum, speed) => sum + speed) / speeds.length);
  const rate = Number.parseInt(average, 10);
  // Both ends are excluded: 6 to 29 is unstable, while 5 or 30 shows the speed.
  return rate > 5 && rate < 30 ? UNSTABLE : `Conexão: ${average}`;
}
