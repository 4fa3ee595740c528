/*
 * Pins the limits between the connection qualities and those of the speed text.
 */
import { statusDoc } from '../status';
import { connectionText } from './connectionText';
import { getQualityFromState } from './quality';

// Only the fields named in a row differ from a good Wi-Fi. Strengths 39 and 40 lie on either side
// of the limit.
test.each([
  [{ isConnected: null }, 'OFFLINE'],
  [{ isInternetReachable: null }, 'CHECKING'],
  [{ isInternetReachable: false }, 'POOR'],
  [{ details: { strength: 0 } }, 'POOR'],
  [{ details: { strength: 39 } }, 'POOR'],
  [{ details: { strength: 40 } }, 'OPTIMAL'],
  [{ type: 'ethernet' }, 'OPTIMAL'],
  [{ type: 'vpn' }, 'FAIR'],
  [{ type: 'cellular' }, 'FAIR'],
  [{ type: 'cellular', details: { cellularGeneration: '3g' } }, 'POOR'],
  [{ type: 'cellular', details: { cellularGeneration: '4g' } }, 'FAIR'],
  [{ type: 'cellular', details: { cellularGeneration: '5g' } }, 'OPTIMAL'],
])('a good Wi-Fi, but with %j, counts as %s', (state, quality) => {
  expect(getQualityFromState({ isConnected: true, isInternetReachable: true, type: 'wifi', ...state })).toBe(quality);
});

// The text uses whole KB/s: 5,999 is cut to 5, which isn't above 5, so the speed shows, while
// 6,000 gives 6 and is unstable. In the sixth row the missing and the negative speed count as 0,
// so 90,000 / 3 gives 30, just outside the range.
test.each([
  [[], undefined, 'Conexão instável'],
  [[], true, 'CONCLUÍDO'],
  [[5_999], true, 'Conexão: 5 KB/s'],
  [[6_000], true, 'Conexão instável'],
  [[29_999], true, 'Conexão instável'],
  [[90_000, undefined, -60_000], true, 'Conexão: 30 KB/s'],
  [[12_000_000], true, 'Conexão: 12000 KB/s'],
])('uploads at %j bytes a second, with reachability %s, read "%s"', (speeds, isInternetReachable, text) => {
  const running = speeds.map((speed) => ({ key: 'a', status: statusDoc.inProgress, speed }));
  // The finished document's high speed would change the averages if it were counted.
  const docs = [...running, { key: 'b', status: statusDoc.success, speed: 1_000_000 }];
  expect(connectionText(docs, { isInternetReachable })).toBe(text);
});
