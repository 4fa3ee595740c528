import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import type { Services } from '../../services/index';
import { drawApplication, press, restoreSession, startOperator } from '../app/testing';
import { holdLiveCall } from '../calls/liveCalls';
import { endEveryRing, startRing } from '../calls/rings';
import { untilReported } from '../calls/signalling';
import { clearStoredMeetings, getStoredMeetingData } from '../calls/storedMeeting';
import { closeAlert } from '../core/alert';
import { setEsquemaCorSuccess } from '../core/colourScheme/slice';
import { getConfigurador, updateConfigSuccess } from '../core/config';
import { pause } from '../core/helpers/pause';
import { hasValidUser, setLogin, setLoginSuccess, setLogoutSuccess } from '../core/member/slice';
import { callRootRef, setCallRootInFront } from '../core/navigation/roots';
import { getCurrentRoute, getRootState } from '../core/navigation/service';
import { useUnsent } from '../core/navigation/unsent';
import { getPushNotificationAuthorizationStatus } from '../core/push/slice';
import { store } from '../core/store';
import { life } from '../platform/browser/life';
import { pressOption } from '../platform/browser/pressOption';
import { dismissInTray, emptyTray, PERMISSION_KEY, pressInTray, trayEntries } from '../platform/browser/tray';
import { build } from '../platform/build';
import { NotificationPermission } from '../platform/notifications';
import { activeBiometric, disableBiometria } from '../session/biometrics/operations';
import { setConviteUsobiometria } from '../session/biometrics/slice';
import { draw, testScheme } from '../ui/testing';
import { listenToNotifications } from './listen';
import { handlerInitialNotification, onPressNotification } from './press';
import { checkPermissionPushNotification } from './pushPermission';
import { configurePushNotification } from './registration';
import { useNotification } from './useNotification';

const CallRoot = createNativeStackNavigator();
const Empty = () => null;

let services: Services;
let stopListening: () => void;
let restored: Promise<void>;
let callsBefore = 0;

const bodies = (route: string) =>
  services
    .received()
    .slice(callsBefore)
    .flatMap((call) => (call.route === route ? [call.body] : []));
const answers = () => untilReported().then(() => bodies('meeting/responderLigacao'));
const clicks = () => bodies('inbox/status').filter((body) => JSON.stringify(body).includes('"statusInbox":3'));
const opened = () => `${getCurrentRoute()?.name} ${JSON.stringify(getRootState()?.routes)}`;
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
const listen = () => {
  stopListening = listenToNotifications(() => restored);
};

/** Sends a push message from the control page, and returns the notification that appears. */
async function arrives(section: string, button: string, values = {}) {
  const before = trayEntries().length;
  await services.press(section, button, values);
  await waitFor(() => expect(trayEntries()).toHaveLength(before + 1));
  return trayEntries()[0];
}

beforeAll(async () => {
  services = await startOperator();
  store.dispatch(setEsquemaCorSuccess(testScheme));
});
afterAll(() => services.close());

beforeEach(async () => {
  Object.assign(life, { isClosed: false, launch: undefined });
  build.platformName = 'android';
  restored = Promise.resolve();
  localStorage.setItem(PERMISSION_KEY, 'granted');
  store.dispatch(closeAlert());
  store.dispatch(setLogoutSuccess());
  await Promise.all([disableBiometria({ callAPI: false }), clearStoredMeetings()]);
  store.dispatch(setLoginSuccess(services.signIn('marina')));
  store.dispatch(setConviteUsobiometria());
  const registered = services.received('mensageria/inscricao').length;
  listen();
  await Promise.all([checkPermissionPushNotification(), configurePushNotification()]);
  await waitFor(() => expect(services.received('mensageria/inscricao')).toHaveLength(registered + 1));
  await waitFor(() => expect(services.shown('push')[0].text).toMatch(/, conectado/));
  callsBefore = services.received().length;
});
afterEach(async () => {
  endEveryRing();
  emptyTray();
  // A call to a consultation that goes on isn't refused.
  await services.press('professional', 'hangUp');
  stopListening();
  await waitFor(() => expect(services.shown('push')[0].text).toMatch(/sem conexão/));
});

test.each([
  [false, 'system', 'application'],
  [true, 'application', 'application'],
  [true, 'system', 'system'],
])('closed: %s; a message for the %s to show is shown once, by the %s', async (isClosed, shownBy, shower) => {
  life.isClosed = isClosed;
  const reported = jest.spyOn(console, 'error').mockImplementationOnce(() => {});
  await services.press('push', 'damaged');
  await waitFor(() => expect(String(reported.mock.lastCall)).toMatch('no readable content'));
  reported.mockRestore();
  await arrives('push', 'send', { text: 'Olá', shownBy });
  await pause(200);
  expect(trayEntries().map(({ body, message }) => [body, message ? 'system' : 'application'])).toEqual([
    ['Olá', shower],
  ]);
});

test.each([
  [{ idf: '53', idr: '7301' }, /"idRegistro":"7301"/],
  [{ idf: '53' }, /"idFuncionalidade":"53"/],
  [{ idf: '' }, /^ListaNotificacoes/],
])('a press on a message with %j opens its target and reports the click', async (values, target) => {
  await drawApplication();
  const { id } = await arrives('push', 'send', values);
  await act(async () => pressInTray(id));
  await waitFor(() => expect(opened()).toMatch(target));
  await waitFor(() => expect(clicks()).toHaveLength(1));
});

test.each([
  [{ idf: '53', idr: 7301, meeting: {} }, '"idRegistro":"7301"'],
  [{ idf: '53', screen: 'Detalhe_53', params: { idAgenda: 7301 } }, '^ListaConsultas'],
  [{ idf: { a: 1 }, meeting: { idMeeting: 'forged' } }, 'TabInicial'],
  // "Segurança" exists only in the profile's tab, so it must open there.
  [{ idf: 52, screen: 'Seguranca' }, '^(?!Seguranca).*"name":"PINSS"'],
])('a press that another application forged with %j waits, and can only choose a record', async (data, target) => {
  onPressNotification({ notification: { id: JSON.stringify(data), data } });
  await drawApplication();
  await waitFor(() => expect(opened()).toMatch(new RegExp(target)));
  expect(await answers()).toEqual([]);
});

test('without an inbox of the operator, a plain message opens the application and nothing else', async () => {
  const { tabBar, ...config } = getConfigurador(store.getState());
  store.dispatch(updateConfigSuccess({ ...config, tabBar: tabBar?.filter(({ id }) => String(id) !== '1') }));
  await drawApplication();
  const { id } = await arrives('push', 'send', { idf: '' });
  await act(async () => pressInTray(id));
  await act(() => pause(200));
  expect([getCurrentRoute()?.name, store.getState().alert.visible]).toEqual(['RiruViv', false]);
  store.dispatch(updateConfigSuccess({ ...config, tabBar }));
});

test('a message cannot authorise its own call', async () => {
  await drawApplication();
  const call = startRing({ idRegistro: 7301, meeting: { idMeeting: 'meeting-7301', tipoMeeting: 1 } });
  const data = { ...call, autorizacao: true };
  await act(async () => onPressNotification({ pressAction: { id: 'aceitar' }, notification: { id: 'call', data } }));
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('CallScreen'));
  await waitFor(() => expect(services.received('obterAutorizacaoTeleconsulta')).toHaveLength(1));
});

/** Starts the closed application by a press, which it gets both as an event and as the initial notification. */
async function startBy(id: string) {
  stopListening();
  life.isClosed = true;
  pressInTray(id);
  listen();
  await handlerInitialNotification();
}

test.each(['application', 'system'])('a notification of the %s opens once, after the unlock', async (shownBy) => {
  const activation = activeBiometric({ chaveUnica: '4101-0001', nome: 'Marina' });
  await pressOption('Reconhecer');
  await activation;
  restoreSession();
  life.isClosed = true;
  await startBy((await arrives('push', 'send', { idf: '53', shownBy })).id);
  await drawApplication();
  await pause(200);
  expect([getCurrentRoute()?.name, clicks()]).toEqual(['BiometricValidation', []]);

  await press('Acessar meus dados');
  await act(() => pressOption('Reconhecer'));
  await waitFor(() => expect(opened()).toMatch('"idFuncionalidade":"53"'));
  await handlerInitialNotification();
  await waitFor(() => expect(clicks()).not.toEqual([]));
  await pause(200);
  expect(clicks()).toHaveLength(1);
});

test('a press that waits to be opened is dropped at the next login', async () => {
  await startBy((await arrives('push', 'send', { idf: '404' })).id);
  store.dispatch(setLogoutSuccess());
  store.dispatch(setLogin({ usuarioPreCarregado: services.signIn('teo'), skipAceiteTermo: true }));
  await waitFor(() => expect(hasValidUser(store.getState())).toBe(true));
  store.dispatch(setConviteUsobiometria());
  await drawApplication();
  await press('Agora não');
  await waitFor(() => expect(opened()).toMatch('TabInicial'));
  await pause(200);
  expect(store.getState().alert.visible).toBe(false);
});

const answered = (evento: number) => [{ evento, idMeeting: 'meeting-7301' }];

const stored = {
  evento: 1,
  idRegistro: 7301,
  meeting: { idMeeting: 'meeting-7301', tipoMeeting: 1, appAberto: true },
};

test.each([
  ['accepted', (id: string) => pressInTray(id, 'Aceitar'), answered(2), 0, true],
  ['refused', (id: string) => pressInTray(id, 'Recusar'), answered(3), 0, false],
  ['dismissed', dismissInTray, answered(3), 0, false],
  ['opened', pressInTray, [], 1, true],
  ['withdrawn', () => services.press('call', 'withdraw'), [], 0, false],
])('a call that is %s is reported as such, and stored only until it ends', async (_, end, heard, left, isKept) => {
  const { id, title } = await arrives('call', 'ring');
  expect(title).toBe('Dra. Iolanda Pervanche');
  expect(await getStoredMeetingData()).toMatchObject(stored);
  await end(id);
  await waitFor(async () => expect([trayEntries().length, await answers()]).toEqual([left, heard]));
  expect(Boolean(await getStoredMeetingData())).toBe(isKept);
});

test("a call without a caller's name rings too", async () => {
  expect(await arrives('call', 'anonymous')).toMatchObject({ title: 'Não identificado', body: 'Não informado' });
});

test('a closed application refuses a call only after the session is restored', async () => {
  life.isClosed = true;
  const { id } = await arrives('call', 'ring');
  store.dispatch(setLogoutSuccess());
  restored = pause(200).then(() => void store.dispatch(setLoginSuccess(services.signIn('marina'))));
  pressInTray(id, 'Recusar');
  await waitFor(async () => expect(await answers()).toHaveLength(1));
  expect(services.received('meeting/responderLigacao').at(-1)?.status).toBe(200);
});

test.each([
  ['rings', 'IncomingCallScreen', true, 'incomingCall', false, true],
  ['rings over a form that is begun', 'IncomingCallScreen', true, 'incomingCall', true, false],
  ['rings behind the main one', 'IncomingCallScreen', false, 'main', false, false],
  ['holds a call', 'CallScreen', true, 'incomingCall', false, false],
])('another call, and its withdrawal, while the call root %s', async (_, name, isInFront, activity, isBegun, ends) => {
  await renderHook(() => useUnsent('form', () => isBegun));
  await draw(
    <NavigationContainer ref={callRootRef}>
      <CallRoot.Navigator>
        <CallRoot.Screen name={name} component={Empty} />
      </CallRoot.Navigator>
    </NavigationContainer>,
  );
  setCallRootInFront(isInFront);
  const hangUp = name === 'CallScreen' && holdLiveCall(name, {});

  const { actions } = await arrives('call', 'ring');
  expect(actions?.at(-1)?.pressAction).toEqual({ id: 'aceitar', launchActivity: activity });
  await services.press('call', 'withdraw');
  await waitFor(() => expect([trayEntries(), life.isClosed]).toEqual([[], ends]));
  await pause(200);
  expect(life.isClosed).toBe(ends);
  if (hangUp) hangUp();
  setCallRootInFront(false);
});

test('on iOS a stored permission does not hide that it was withdrawn', async () => {
  build.platformName = 'ios';
  localStorage.setItem(PERMISSION_KEY, 'denied');
  await renderHook(() => useNotification(), { wrapper });
  await pause(200);
  expect(getPushNotificationAuthorizationStatus(store.getState())).toBe(NotificationPermission.denied);
  expect(bodies('mensageria/inscricao')).toEqual([]);
});
