import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import type { Services } from '../../../services/index';
import { startOperator } from '../../app/testing';
import { untilReported } from '../../calls/signalling';
import { getBundleId } from '../../core/config/bundleInForce';
import { setLoginSuccess } from '../../core/member/slice';
import { store } from '../../core/store';
import { socketService } from './socketService';
import { useMeetingSocket } from './useMeetingSocket';

let services: Services;
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
const shown = () => services.shown('realtime').map(({ text }) => text);
const inRooms = (...rooms: string[]) => waitFor(() => expect(shown()).toEqual(rooms));
const reports = () => untilReported().then(() => services.shown('meetings').map(({ text }) => text));

async function listen(room: Parameters<typeof useMeetingSocket>[0]) {
  const heard: unknown[] = [];
  const hear = (data: unknown) => heard.push(data);
  const handlers = { ready: hear, 'start-meeting': hear };
  return {
    heard,
    ...(await renderHook((given: typeof room) => useMeetingSocket(given, handlers), {
      wrapper,
      initialProps: room,
    })),
  };
}

beforeAll(async () => {
  services = await startOperator();
  store.dispatch(setLoginSuccess(services.signIn('marina')));
});
beforeEach(() => services.reset());
afterAll(() => services.close());

test('joining a waiting room is reported once, and another meeting changes the room', async () => {
  const { heard, rerender } = await listen({ idMeeting: 'meeting-7301' });
  await inRooms('meeting/meeting-7301');
  await rerender({ idMeeting: 'meeting-7301' });
  await services.press('professional', 'start');
  await waitFor(() => expect(heard).toEqual([{ event: 'ready' }, { event: 'start-meeting' }]));
  expect(await reports()).toEqual(['meeting-7301: marina entrou na sala de espera (5)']);

  await services.press('realtime', 'cut');
  await waitFor(async () => expect(await reports()).toHaveLength(2));
  await rerender({ idMeeting: 'meeting-5301' });
  await inRooms('meeting/meeting-5301');
  await rerender({ idMeeting: 'meeting-5301', enabled: false });
  await inRooms();
});

test('those in a room answer a newcomer, and nothing is sent before the room is joined', async () => {
  const open = () => socketService(services.signIn('marina').token, String(getBundleId()), 2, 'meeting-7301');
  const [first, second] = [open(), open()];
  const heard: string[] = [];
  for (const name of ['one', 'two']) second.onReceiveData('present', () => heard.push(name));
  first.setupSocket();
  expect(first.emitSendData('present')).toBe(false);
  await inRooms('meeting/meeting-7301');
  second.setupSocket();
  await waitFor(() => expect(heard).toEqual(['one', 'two']));
  first.disconnect();
  second.disconnect();
  await inRooms();
});

test.each([
  ['another session', { token: 'x' }, /sessão/],
  ['an unknown instance', { instance: 3 }, /instanciaAplicacao/],
  ["somebody else's meeting", { idMeeting: 'meeting-5403' }, /Não encontramos/],
  ['the queue of an appointment', { isQueue: true }, /fila/],
])('the service refuses %s', async (_, given, reason) => {
  const usual = { token: services.signIn('marina').token, instance: 2, idMeeting: 'meeting-7301', isQueue: false };
  const { token, instance, idMeeting, isQueue } = { ...usual, ...given };
  const service = socketService(token, String(getBundleId()), instance, idMeeting, isQueue);
  service.setupSocket();
  await waitFor(() => expect(shown().join()).toMatch(reason));
  service.disconnect();
});
