import { actionSheet } from '../../platform/actionSheet';
import { links } from '../../platform/links';
import { type LocationPermission, location, type Position } from '../../platform/location';
import { isIOS } from '../theme';

type Leitura = { data: Position; error: null } | { data: null; error: unknown };

/** The member's position. Never throws. */
async function getPosition(timeout: number): Promise<Leitura> {
  try {
    return { data: await location.current({ timeout, maximumAge: 10000 }), error: null };
  } catch (error) {
    return { data: null, error };
  }
}

/** Asks for permission to read the position, and then waits for it at most `timeout` milliseconds. Never throws. */
export async function requestLocation(timeout = 15000): Promise<{ status: LocationPermission; data: Position | null }> {
  const status = await location.requestPermission().catch(() => 'denied' as const);
  return { status, data: status === 'granted' ? (await getPosition(timeout)).data : null };
}

/** Whether the position may be read, without asking. */
export const checkLocationPermission = (): Promise<LocationPermission> => location.permission();

interface MapsApp {
  name: string;
  title: string;
  /** The start of the application's links. Also used to check whether it is installed. */
  prefixe: string;
  toPoint: (latitude: number, longitude: number) => string;
}

const query = (latitude: number, longitude: number) => `?q=${latitude},${longitude}`;

const mapsApps: readonly MapsApp[] = [
  { name: 'apple-maps', title: 'Apple Maps', prefixe: 'maps:', toPoint: query },
  { name: 'google-maps', title: 'Google Maps', prefixe: 'comgooglemaps://', toPoint: query },
  { name: 'waze', title: 'Waze', prefixe: 'waze://', toPoint: query },
  {
    name: 'moovit',
    title: 'Moovit',
    prefixe: 'moovit://',
    toPoint: (latitude, longitude) => `directions?dest_lat=${latitude}&dest_lon=${longitude}`,
  },
  { name: 'uber', title: 'Uber', prefixe: 'uber://', toPoint: () => '?action=setPickup' },
  { name: '99', title: '99', prefixe: 'taxis99://', toPoint: () => '' },
];

async function getMapsAppsInstalled(): Promise<MapsApp[]> {
  const installed = await Promise.all(mapsApps.map(({ prefixe }) => links.canOpen(prefixe).catch(() => false)));
  return mapsApps.filter((_, index) => installed[index]);
}

/** On iOS we let the member choose the application; on Android the system does. */
async function chooseLink(latitude: number, longitude: number): Promise<string | undefined> {
  if (!isIOS()) return `geo:${query(latitude, longitude)}`;
  const apps = await getMapsAppsInstalled();
  const options = [...apps.map(({ title }) => title), 'Cancelar'];
  const chosen = await actionSheet.choose({ title: 'Abrir com', options, cancelIndex: apps.length });
  const app = apps[chosen];
  return app && app.prefixe + app.toPoint(latitude, longitude);
}

/** Shows a point in a maps application. */
export async function shareWithMapsApps(latitude: number, longitude: number): Promise<void> {
  const link = await chooseLink(latitude, longitude);
  if (link) await links.open(link).catch(() => undefined);
}
