import { type LocationPermission, location, type Position } from '../../../platform/location';

type Leitura = { data: Position; error: null } | { data: null; error: unknown };

/** Where the member is now. Never fails. */
export async function getPosition(): Promise<Leitura> {
  try {
    return { data: await location.current({ timeout: 15000, maximumAge: 10000 }), error: null };
  } catch (error) {
    return { data: null, error };
  }
}

/** Asks for the right to read the position and, once it is given, reads it. Never fails. */
export async function requestLocation(): Promise<{ status: LocationPermission; data: Position | null }> {
  const status = await location.requestPermission().catch(() => 'denied' as const);
  return { status, data: status === 'granted' ? (await getPosition()).data : null };
}

/** Whether the position may be read, without asking. */
export const checkLocationPermission = (): Promise<LocationPermission> => location.permission();
