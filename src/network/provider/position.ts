import { toNumber } from '../../core/helpers/values';
import type { Prestador } from '../types';

/** A provider in the form that the maps need. */
export type PrestadorNoMapa = Prestador & Required<Pick<Prestador, 'coords'>>;

/** The server writes coordinates with a decimal comma. */
export const formatLocationFromApi = (coordinate: string | number) => toNumber(coordinate, Number.NaN);

/** Undefined if a coordinate is missing or not a number. */
export function readPosition(lat: Prestador['lat'], lon: Prestador['lon']) {
  const position = { latitude: formatLocationFromApi(lat ?? ''), longitude: formatLocationFromApi(lon ?? '') };
  return Number.isNaN(position.latitude + position.longitude) ? undefined : position;
}
