import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';
import type { Services } from '../../services/index';
import { startOperator } from '../app/testing';
import { until } from '../core/http/testing';
import { hasValidUser, setLoginSuccess, setLogout } from '../core/member/slice';
import { getCurrentRoute, navigationRef } from '../core/navigation/service';
import { store } from '../core/store';
import { life } from '../platform/browser/life';
import { draw } from '../ui/testing';
import { getCurrentCall } from './currentCall';
import { ExitApp } from './ExitApp';
import * as signalling from './signalling';
import { updatePositionPA } from './slice';
import {
  getStoredLatestMeeting,
  getStoredLatestMeetingIfRecent,
  getStoredMeetingData,
  storeLatestMeeting,
  storeMeetingData,
} from './storedMeeting';

const call = { meeting: { idMeeting: 'm-1', token: 'video-secret' } };
const Root = createNativeStackNavigator();
const Empty = () => null;

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
afterAll(() => services.close());
beforeEach(() => void store.dispatch(setLoginSuccess(services.signIn('marina'))));

test.each([
  ['responderLigacao', 2, () => signalling.aceitarMeeting(call)],
  ['responderLigacao', 3, () => signalling.recusarMeeting(call)],
  ['atualizar', 5, () => signalling.informeAcessoSalaEspera(call.meeting)],
  ['atualizar', 9, () => signalling.encerrarMeeting(call)],
  ['atualizar', 16, () => signalling.informarTeleconsultaNaoAutorizada('m-1')],
  ['atualizar', 18, () => signalling.informarTeleconsultaEncerrada('m-1')],
  ['atualizar', 19, () => signalling.informarBeneficiarioSemPermissao('m-1')],
])('/%s takes the event %i', async (path, evento, report) => {
  report();
  await signalling.untilReported();
  expect(services.received(`meeting/${path}`).at(-1)).toMatchObject({
    status: 200,
    body: { evento, idMeeting: 'm-1' },
  });
});

test.each([
  [['TabInicial', 'TelecareStack'], 'TelecareStack', { screen: 'CallScreen', params: call }],
  [['SalaEsperaTelecare', 'CallScreen'], 'CallScreen', call],
  [['IncomingCallScreen', 'CallScreen'], 'CallScreen', call],
  [['TabInicial'], 'TabInicial', undefined],
])('accepting a call in a root of %j leads to %s', async (routes, name, params) => {
  await draw(
    <NavigationContainer ref={navigationRef}>
      <Root.Navigator>
        {routes.map((route) => (
          <Root.Screen key={route} name={route} component={Empty} />
        ))}
      </Root.Navigator>
    </NavigationContainer>,
  );
  await act(() => void signalling.aceitarMeeting(call));
  expect([getCurrentRoute()?.name, getCurrentRoute()?.params]).toEqual([name, params]);
  await signalling.untilReported();
});

test('a call can be read while it is being stored, and is gone after a logout', async () => {
  storeMeetingData(call);
  storeLatestMeeting('m-1');
  expect([await getStoredMeetingData(), await getStoredLatestMeetingIfRecent()]).toEqual([call, 'm-1']);
  store.dispatch(setLogout({ motivo: 'Logout Manual.' }));
  await until(() => !hasValidUser(store.getState()));
  expect([await getStoredMeetingData(), await getStoredLatestMeeting()]).toEqual([null, null]);
});

test.each([
  [959, 'm-1'],
  [960, null],
])('a meeting of %i seconds ago is offered as %s', async (seconds, offered) => {
  localStorage.setItem('@latest_meeting', JSON.stringify({ idMeeting: 'm-1', timestamp: Date.now() - seconds * 1000 }));
  expect(await getStoredLatestMeetingIfRecent()).toBe(offered);
});

test.each([
  [19, call.meeting],
  [21, undefined],
])('the member can return to a call after %i minutes if the operator allows it', async (minutes, meeting) => {
  storeMeetingData({ ...call, liveAt: Date.now() - minutes * 60_000 });
  expect((await getCurrentCall())?.meeting).toEqual(meeting);
});

test('the application exits only after its last change is stored', async () => {
  let storedAtExit: string | null = null;
  Object.assign(globalThis, { location: { replace: () => (storedAtExit = localStorage.getItem('root/telecare')) } });
  store.dispatch(updatePositionPA(41));
  await ExitApp.exitApp();
  expect([life.isClosed, storedAtExit]).toEqual([true, expect.stringContaining('"posicaoFila":41')]);
});
