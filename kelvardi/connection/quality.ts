/*
 * Grades the network state for the warnings about uploads. A pure function does the grading; the
 * hook feeds it one fetched state and those reported later.
 */
import { useEffect, useState } from 'react';
import { type NetworkState, network } from '../../src/platform/network';

export type Quality = 'OFFLINE' | 'CHECKING' | 'POOR' | 'FAIR' | 'OPTIMAL';

const WEAK_SIGNAL = 40;

const generations: Record<string, Quality | undefined> = { '2g': 'POOR', '3g': 'POOR', '5g': 'OPTIMAL' };

export function getQualityFromState({ isConnected, isInternetReachable, type, details }: NetworkState): Quality {
  if (!isConnected) return 'OFFLINE';
  // `false` is a finding, while null or undefined means not yet known, which the next line
  // handles.
  if (isInternetReachable === false) return 'POOR';
  if (!isInternetReachable) return 'CHECKING';
  // A missing strength counts as 100, and so as good.
  if (type === 'wifi' || type === 'ethernet') return (details?.strength ?? 100) < WEAK_SIGNAL ? 'POOR' : 'OPTIMAL';
  if (type !== 'cellular') return 'FAIR';
  // 4G isn't in the table and falls to `FAIR`, like an unknown generation.
  return generations[details?.cellularGeneration ?? ''] ?? 'FAIR';
}

export function useNetworkQuality(): Quality {
  const [quality, setQuality] = useState<Quality>('CHECKING');
  useEffect(() => {
    const report = (state: NetworkState) => setQuality(getQualityFromState(state));
    network.fetch().then(report, () => undefined);
    return network.subscribe(report);
  }, []);
  return quality;
}
