import { formatLocationFromApi } from '../region';
import type { Prestador } from '../types';

/** A provider as the maps take it. */
export type PrestadorNoMapa = Prestador & Required<Pick<Prestador, 'coords'>>;

/** Nothing when either coordinate is missing or is no number. */
export function readPosition(lat: Prestador['lat'], lon: Prestador['lon']) {
  const position = { latitude: formatLocationFromApi(lat ?? ''), longitude: formatLocationFromApi(lon ?? '') };
  return Number.isNaN(position.latitude + position.longitude) ? undefined : position;
}
