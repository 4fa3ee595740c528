import { toNumber } from '../../core/helpers/values';
import type { Prestador } from '../types';

/** A provider in the form that the maps need. */
export type PrestadorNoMapa = Prestador & Required<Pick<Prestador, 'coords'>>;

/** The server writes coordinates with a decimal comma. */
export const formatLocationFromApi = (coordinate: string | number) => toNumber(coordinate, Number.NaN);
