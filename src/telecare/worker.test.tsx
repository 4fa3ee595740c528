import { act, waitFor } from '@testing-library/react-native';
import type { Services } from '../../services/index';
import { drawApplication, press, restoreSession, startOperator } from '../app/testing';
import * as telecare from '../calls/slice';
import { getStoredMeetingData, storeMeetingData } from '../calls/storedMeeting';
import { setEsquemaCorSuccess } from '../core/colourScheme/slice';
import { pause } from '../core/helpers/pause';
import { setLoginSuccess, setLogoutSuccess } from '../core/member/slice';
import { getCurrentRoute, getRootState } from '../core/navigation/service';
import { store } from '../core/store';
import { checkPermissionPushNotification } from '../notifications';
import { pressOption } from '../platform/browser/pressOption';
import { PERMISSION_KEY } from '../platform/browser/tray';
import { activeBiometric } from '../session/biometrics/operations';
import { setConviteUsobiometria } from '../session/biometrics/slice';
import { testScheme } from '../ui/testing';

let services: Services;
const state = () => store.getState().telecare;
const ask = (idMeeting: string | null) => store.dispatch(telecare.getActivePA({ idMeeting }));

async function enterQueue() {
  const idMeeting = String(await services.press('queue', 'enter'));
  ask(null);
  await waitFor(() => expect(state().prontoAtendimento).toMatchObject({ idMeeting, posicaoFila: 120 }));
  return idMeeting;
}

beforeAll(async () => {
  services = await startOperator();
  store.dispatch(setEsquemaCorSuccess(testScheme));
});
beforeEach(() => {
  services.reset();
  store.dispatch(setLogoutSuccess());
  store.dispatch(setLoginSuccess(services.signIn('marina')));
});
afterAll(() => services.close());

test('only granted permissions are reported, and one missing in the action counts as refused', async () => {
  store.dispatch(telecare.setTelecarePermission({ cameraPermission: 'denied', microphonePermission: 'denied' }));
  store.dispatch(telecare.setTelecarePermission({ microphonePermission: 'granted' }));
  await waitFor(() => expect(services.received('permissaoMeeting')).toHaveLength(1));
  store.dispatch(telecare.setTelecarePermission({ cameraPermission: 'granted' }));
  await waitFor(() =>
    expect(services.received('permissaoMeeting')).toMatchObject([
      { status: 200, body: { microphone: true, camera: false } },
      { status: 200, body: { microphone: false, camera: true } },
    ]),
  );
});

const saying = (message: string) => ({ body: { status: false, message } });
const missed = saying('Paciente não respondeu à chamada.');
const untrusted = saying('Falha na integração com a telemedicina: certificado expirado.');
const sayNo = (body: unknown) => ({ ...Object(body), status: false });

test.each([
  ['it has ended', () => services.press('queue', 'finish'), false],
  ['the service refuses', () => services.set('atendimentoAtivo', { status: 403 }), false],
  ['the record is incomplete', () => services.set('atendimentoAtivo', { status: 200, body: { data: {} } }), false],
  ['the question is lost', () => services.set('atendimentoAtivo', 'down'), true],
  ['the service fails', () => services.set('atendimentoAtivo', 'errorPage'), true],
  ['the member has missed the call', () => services.set('atendimentoAtivo', missed), false],
  ['the service is under maintenance', () => services.set('atendimentoAtivo', saying('Sistema em manutenção')), true],
  ["the service can't reach its partner", () => services.set('atendimentoAtivo', untrusted), true],
  ['a firewall answers', () => services.set('atendimentoAtivo', 'firewall'), true],
  ['a record comes with `status: false`', () => services.set('atendimentoAtivo', { rewrite: sayNo }), true],
])('what is left of the queue entry and the active meeting when %s', async (_, prepare, kept) => {
  const idMeeting = await enterQueue();
  storeMeetingData({ meeting: { idMeeting: 'meeting-7301' }, liveAt: Date.now() });
  expect(services.received('atendimentoAtivo').at(-1)?.headers).not.toHaveProperty('id_meeting');
  store.dispatch(telecare.setMeetingAtiva({ idMeeting }));
  await prepare();
  ask(idMeeting);
  await waitFor(() => expect(services.received('atendimentoAtivo').at(-1)?.headers.id_meeting).toBe(idMeeting));
  // Enough time for a wrong removal to happen.
  if (kept) await pause(300);
  const expected = kept ? [120, { idMeeting }] : [0, null];
  await waitFor(() => expect([state().prontoAtendimento.posicaoFila, state().meetingAtiva]).toEqual(expected));
  // The member can still return to another call.
  expect((await getStoredMeetingData())?.meeting?.idMeeting).toBe('meeting-7301');
});

test.each([
  ['is under way', 'start', 'meeting-7301'],
  ['has ended', 'hangUp', undefined],
])('the queue entry stays when another meeting %s, and the server is asked about both', async (_, button, active) => {
  const idMeeting = await enterQueue();
  store.dispatch(telecare.setMeetingAtiva({ idMeeting: 'meeting-7301' }));
  storeMeetingData({ meeting: { idMeeting: 'meeting-7301' }, liveAt: Date.now() });
  store.dispatch(
    telecare.setAtendimentoData({
      'meeting-7301': { publishAudio: false, publishVideo: false, cameraPosition: 'back' },
    }),
  );
  await services.press('professional', button);
  await services.press('queue', 'move', { position: '7' });
  ask('meeting-7301');
  ask(idMeeting);
  await waitFor(() => expect(state().prontoAtendimento.posicaoFila).toBe(7));
  await waitFor(() => expect(state().meetingAtiva?.idMeeting).toBe(active));
  expect((await getStoredMeetingData())?.meeting?.idMeeting).toBe(active);
  expect(Object.keys(state().data)).toEqual(active ? [active] : []);
  expect(state().prontoAtendimento.idMeeting).toBe(idMeeting);
});

test.each([
  ['given up', telecare.clearPAData(), 0],
  ['moved', telecare.updatePositionPA(1), 1],
])('a place that was %s since the question is not changed by its late answer', async (_, change, position) => {
  ask(await enterQueue());
  const earlier = services.received('atendimentoAtivo').length;
  services.set('atendimentoAtivo', { delay: 200 }, 1);
  store.dispatch(change);
  await waitFor(() => expect(services.received('atendimentoAtivo')).toHaveLength(earlier + 1));
  await pause(300);
  expect(state().prontoAtendimento.posicaoFila).toBe(position);
});

test.each([
  ['urgent care', enterQueue, { name: 'FilaEspera' }],
  ['an appointment', () => 'meeting-7301', { name: 'Detalhe_53', params: { idAgenda: 7301 } }],
])('%s under way opens, but not past the lock', async (_, prepare, route) => {
  const idMeeting = await prepare();
  await services.press('professional', 'start', { idMeeting });
  store.dispatch(setConviteUsobiometria());
  localStorage.setItem(PERMISSION_KEY, 'granted');
  await checkPermissionPushNotification();
  const activation = activeBiometric({ chaveUnica: '4101-0001', nome: 'Marina' });
  await pressOption('Reconhecer');
  await activation;
  restoreSession();
  await drawApplication();
  ask(idMeeting);
  await act(() => pause(300));
  expect(getRootState()?.routes).toMatchObject([{ name: 'BiometricValidation' }]);

  await press('Acessar meus dados');
  await act(() => pressOption('Reconhecer'));
  await waitFor(() => expect(getCurrentRoute()).toMatchObject(route));
});

test('the appointment loads, and stays if a later load fails or contains no patient', async () => {
  const load = async (idAgenda: number | string) => {
    store.dispatch(telecare.fetchAgenda(idAgenda));
    await waitFor(() => expect(state().agenda.loading).toBe(false));
    return state().agenda;
  };
  const data = { idAgenda: 7301 };
  expect(await load('7301')).toMatchObject({ error: null, data });
  expect(await load(1)).toMatchObject({ error: { statusCode: 404 }, data });
  services.set(String(services.received().at(-1)?.route), { status: 200, body: { data: { idAgenda: 5301 } } });
  expect(await load(5301)).toMatchObject({ error: { status: true }, data });

  store.dispatch(telecare.fetchAgenda(7301));
  expect(telecare.selectStoredTelecare(state()).agenda).toMatchObject({ loading: false, data });
});
