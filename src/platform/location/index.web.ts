/*
 * Gives the permission and the position from the browser's geolocation. There is no separate call
 * to ask for permission, so a request reads a position just to raise the question, and then looks
 * up the permission again.
 */
import type { Location, LocationPermission, Position } from './types';

export type { LocationPermission, Position } from './types';

/** A browser asks only once, so a refusal is final. */
const permissions: Record<PermissionState, LocationPermission> = {
  granted: 'granted',
  denied: 'blocked',
  prompt: 'undetermined',
};

async function permission(): Promise<LocationPermission> {
  // Without a way to look the permission up, a request ends here too and raises no question.
  if (!globalThis.navigator?.permissions) return 'blocked';
  return permissions[(await navigator.permissions.query({ name: 'geolocation' })).state];
}

/**
 * Needs no timer of its own, since the browser applies `timeout` itself and calls `reject`.
 */
const read = (options: PositionOptions): Promise<Position> =>
  new Promise((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude, accuracy } }) => resolve({ latitude, longitude, accuracy }),
      reject,
      options,
    );
  });

export const location: Location = {
  permission,
  requestPermission: async () => {
    // A browser asks when a position is read.
    if ((await permission()) === 'undetermined') await read({ timeout: 15000 }).catch(() => undefined);
    // The reading's own result is dropped; only this second look counts. A question closed without
    // an answer may leave it undetermined, which a request reports as "denied".
    const answer = await permission();
    return answer === 'undetermined' ? 'denied' : answer;
  },
  current: async ({ timeout = 15000, maximumAge = 10000 } = {}) =>
    read({ enableHighAccuracy: true, timeout, maximumAge }),
};
