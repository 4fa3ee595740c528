/*
 * Answers requests for the phone's position with one fixed place, after a delay on the device's
 * clock. The permission is kept per device, outside the fake, and both permission functions work
 * on that same state.
 */
import { type Fake, kept } from '../device.ts';
import { permissionFunctions, unasked } from '../expo.ts';

export const locationPermission = kept(unasked);

const coords = { latitude: -23.55, longitude: -46.63, accuracy: 20 };

/** The library's `balanced`, a hundred metres. Indoors an iPhone knows that at once, and anything finer much later. */
const BALANCED = 3;
const FINER_MS = 10_000;

export const fake: Fake = (device) => {
  const { get, request } = permissionFunctions(device, locationPermission(device));
  const current = ({ accuracy = BALANCED }) =>
    new Promise((resolve) => {
      // On iOS an accuracy of 4 waits 10,000 ms, while 3, or none given, waits 0.
      const delay = device.os === 'ios' && accuracy > BALANCED ? FINER_MS : 0;
      device.clock.after(delay, () => resolve({ coords, timestamp: device.clock.now }));
    });
  return {
    expo: {
      ExpoLocation: {
        getForegroundPermissionsAsync: get,
        requestForegroundPermissionsAsync: request,
        getLastKnownPositionAsync: async () => null,
        getCurrentPositionAsync: current,
      },
    },
  };
};
