/*
 * Gives the permission and the position from `expo-location` in the application's own types. A
 * position that the system remembers is preferred, and only without one does a fresh reading
 * start, under a time limit.
 */
import * as Library from 'expo-location';
import { Platform } from 'react-native';
import type { Location, LocationPermission, Position } from './types';

export type { LocationPermission, Position } from './types';

/**
 * On iOS "denied" stays as it is, even if the system won't ask again; Android's becomes "blocked"
 * only then.
 */
const toPermission = ({ status, canAskAgain }: Library.LocationPermissionResponse): LocationPermission =>
  Platform.OS === 'android' && status === 'denied' && !canAskAgain ? 'blocked' : status;

const toPosition = ({ coords: { latitude, longitude, accuracy } }: Library.LocationObject): Position => ({
  latitude,
  longitude,
  accuracy,
});

/** Indoors an iPhone knows a hundred metres at once, and needs ten seconds for anything finer. */
const wanted = Platform.OS === 'ios' ? Library.Accuracy.Balanced : Library.Accuracy.High;

/** The library itself has no time limit. */
const within = <Answer>(milliseconds: number, answer: Promise<Answer>): Promise<Answer> =>
  new Promise((resolve, reject) => {
    // Ends the waiting, not the reading: whatever the library answers afterwards no longer changes
    // the settled promise.
    const late = setTimeout(() => reject(new Error('No position in time.')), milliseconds);
    // Both outcomes are handled before `finally`, so a failed reading clears the timer without
    // leaving a second, unhandled rejection.
    answer.then(resolve, reject).finally(() => clearTimeout(late));
  });

export const location: Location = {
  permission: async () => toPermission(await Library.getForegroundPermissionsAsync()),
  requestPermission: async () => toPermission(await Library.requestForegroundPermissionsAsync()),
  current: async ({ timeout = 15000, maximumAge = 10000 } = {}) => {
    // By default a position from 8 seconds ago is returned at once, while one from 12 seconds ago
    // is passed over for a new reading.
    const remembered = await Library.getLastKnownPositionAsync({ maxAge: maximumAge });
    if (remembered) return toPosition(remembered);
    return toPosition(await within(timeout, Library.getCurrentPositionAsync({ accuracy: wanted })));
  },
};
