import { type Fake, kept } from '../device.ts';

/** The regions that maps have gone to because they were given them, oldest first. */
export const mapMoves = kept<unknown[]>(() => []);

/**
 * Android ends the map of a covered screen. At the return it makes another one, which is ready once more and goes to its
 * region again. Only a region that comes later is reported when it is reached.
 */
export const fake: Fake = (device, { screen }) => {
  const regions = new Map<number, string | undefined>();
  return {
    turbo: { RNMapsAirModule: {} },
    sights: {
      RNMapsMapView: (now, before) => {
        if (!now) return;
        const isNew = !before && (device.os === 'android' || !regions.has(now.tag));
        const region = now.props.region ? JSON.stringify(now.props.region) : undefined;
        const goes = region && (isNew || region !== regions.get(now.tag));
        regions.set(now.tag, region);
        if (goes) mapMoves(device).push(now.props.region);
        if (isNew) device.clock.after(0, () => screen.fire(now, 'onMapReady'));
        else if (goes)
          device.clock.after(0, () => screen.fire(now, 'onRegionChangeComplete', { region: now.props.region }));
      },
    },
  };
};
