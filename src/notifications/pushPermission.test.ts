import { composeApplication } from '../app/composition';
import { getPushNotificationAuthorizationStatus, setPushNotificationAuthorizationStatus } from '../core/push/slice';
import { store } from '../core/store';
import { pressOption } from '../platform/browser/pressOption';
import { build } from '../platform/build';
import { NotificationPermission } from '../platform/notifications';
import { checkPermissionPushNotification, requestPermissionPushNotification } from './pushPermission';

const { notDetermined, denied, authorized } = NotificationPermission;
const kept = () => getPushNotificationAuthorizationStatus(store.getState());

beforeAll(() => composeApplication());
beforeEach(() => {
  localStorage.clear();
  store.dispatch(setPushNotificationAuthorizationStatus(notDetermined));
});

test.each([
  ['Permitir', authorized, 1],
  ['Não permitir', notDetermined, 0],
])('the answer "%s" leaves the permission %i', async (option, permission, times) => {
  const leadOn = jest.fn();
  const request = requestPermissionPushNotification(leadOn);
  await pressOption(option);
  await request;
  expect([kept(), leadOn.mock.calls.length]).toEqual([permission, times]);
});

test('iOS asks only once; after a refusal the member is sent to the settings', async () => {
  build.platformName = 'ios';
  const leadOn = jest.fn();
  const refused = requestPermissionPushNotification(leadOn);
  await pressOption('Não permitir');
  await refused;
  expect(await checkPermissionPushNotification()).toBe(denied);
  expect(kept()).toBe(denied);
  await requestPermissionPushNotification(leadOn);
  await pressOption('Configurações');
  expect(leadOn).not.toHaveBeenCalled();
});
