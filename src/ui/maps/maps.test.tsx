import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { composeApplication } from '../../app/composition';
import { pressOption } from '../../platform/browser/pressOption';
import { links } from '../../platform/links';
import { draw } from '../testing';
import { Mapa } from '.';
import { requestLocation, shareWithMapsApps } from './location';

const query = jest.fn(async () => ({ state: 'granted' }));
const getCurrentPosition = jest.fn((_: (position: object) => void, fail: (error: Error) => void) => {
  fail(new Error('No signal'));
});
// Removed again at the end, because other test files use the same navigator.
Object.assign(navigator, { permissions: { query }, geolocation: { getCurrentPosition } });
afterAll(() => Object.assign(navigator, { permissions: undefined, geolocation: undefined }));

const setPhone = (name: string) => jest.replaceProperty(Platform, 'OS', name as typeof Platform.OS);

beforeAll(() => composeApplication());
beforeEach(() => query.mockClear());
afterEach(() => jest.restoreAllMocks());

const place = (id: number, latitude: number, longitude?: number) => ({ id, coords: { latitude, longitude } });

test('places with a position have a pin, and a press on a pin reports its position', async () => {
  const markerAction = jest.fn();
  const markers = [place(1, 0, -48.5), place(2, -27.5), place(3, -27.5, -48.5)];
  await draw(<Mapa markers={markers} markerAction={markerAction} requestLocationPermission={false} />);
  expect(query).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByRole('button'));
  expect(markerAction).toHaveBeenCalledWith({ id: 3, lat: -27.5, lon: -48.5 });
});

test('many places get their pins in batches until all are drawn', async () => {
  const markers = Array.from({ length: 101 }, (_, id) => place(id, -27.5, -48.5));
  await draw(<Mapa markers={markers} requestLocationPermission={false} />);
  await waitFor(() => expect(screen.getAllByLabelText('Local no mapa')).toHaveLength(101));
});

// "denied" is a phone that won't ask again, "prompt" one where the member has just refused.
test.each([
  ['android', 'denied', true],
  ['android', 'prompt', false],
  ['ios', 'prompt', true],
  ['ios', 'granted', false],
])('on %s, with access %s, the notice shows: %s', async (phone, state, isShown) => {
  setPhone(phone);
  query.mockImplementation(async () => ({ state }));
  await draw(<Mapa markers={[place(1, -27.5, -48.5)]} />);
  const notice = /obter acesso à sua localização/;
  if (isShown) await screen.findByText(notice);
  else await expect(screen.findByText(notice, {}, { timeout: 100 })).rejects.toThrow();
});

test('an unreadable position is null, not an error', async () => {
  query.mockImplementation(async () => ({ state: 'granted' }));
  expect(await requestLocation()).toEqual({ status: 'granted', data: null });
});

test.each([
  ['android', '', 'geo:?q=-27.5,-48.6'],
  ['ios', 'Waze', 'waze://?q=-27.5,-48.6'],
  ['ios', 'Moovit', 'moovit://directions?dest_lat=-27.5&dest_lon=-48.6'],
  ['ios', 'Uber', 'uber://?action=setPickup'],
  ['ios', '99', 'taxis99://'],
  ['ios', 'Cancelar', undefined],
])('on %s a point opens in %s', async (phone, app, link) => {
  setPhone(phone);
  jest.spyOn(links, 'canOpen').mockImplementation(async (url) => url !== 'comgooglemaps://');
  const open = jest.spyOn(links, 'open').mockRejectedValue(new Error('It does not start'));
  const sharing = shareWithMapsApps(-27.5, -48.6);
  if (app) await pressOption(app);
  await sharing;
  expect(open.mock.calls).toEqual(link ? [[link]] : []);
});
