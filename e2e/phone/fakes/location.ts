import { type Fake, kept } from '../device.ts';
import { permissionFunctions, unasked } from '../expo.ts';

export const locationPermission = kept(unasked);

const coords = { latitude: -23.55, longitude: -46.63, accuracy: 20 };

export const fake: Fake = (device) => {
  const { get, request } = permissionFunctions(device, locationPermission(device));
  return {
    expo: {
      ExpoLocation: {
        getForegroundPermissionsAsync: get,
        requestForegroundPermissionsAsync: request,
        getLastKnownPositionAsync: async () => null,
        getCurrentPositionAsync: async () => ({ coords, timestamp: device.clock.now }),
      },
    },
  };
};
