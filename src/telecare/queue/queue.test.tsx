import { NavigationContainer } from '@react-navigation/native';
import { act, screen, waitFor } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { InitialStackScreen } from '../../app/InitialStackScreen';
import { goBack, press, startOperator } from '../../app/testing';
import { checkPA, clearPAData, getActivePA, getDataPA, getMeetingAtiva, setMeetingAtiva } from '../../calls/slice';
import { closeAlert } from '../../core/alert';
import { setEsquemaCorSuccess } from '../../core/colourScheme/slice';
import { getConfigurador, updateConfigSuccess } from '../../core/config';
import { findFunctionalityById } from '../../core/functionalities/lookups';
import { setLoginSuccess, setLogoutSuccess } from '../../core/member/slice';
import { mensagensPadrao } from '../../core/messages';
import { getCurrentRoute, getRootState, navigate, navigationRef } from '../../core/navigation/service';
import { store } from '../../core/store';
import { checkPermissionPushNotification } from '../../notifications';
import { PERMISSION_KEY } from '../../platform/browser/tray';
import { setConviteUsobiometria } from '../../session/biometrics/slice';
import { Alert } from '../../ui/overlays';
import { draw, testScheme } from '../../ui/testing';

let services: Services;
let configuration: ReturnType<typeof getConfigurador>;
const entry = () => getDataPA(store.getState());
const alert = () => store.getState().alert;
const rootRoutes = () => getRootState()?.routes.map(({ name }) => name);
/** Waits until this number of sockets have joined the queue's room. */
const sockets = (count: number) =>
  waitFor(() =>
    expect(services.shown('realtime').map(({ text }) => text)).toEqual(
      Array(count).fill(expect.stringMatching('fila-espera')),
    ),
  );
const arriveAt = (name: string) => waitFor(() => expect(getCurrentRoute()?.name).toBe(name));
const configure = (change: object) =>
  store.dispatch(updateConfigSuccess({ ...configuration, home: undefined, ...change }));

async function wait(button = 'enter') {
  await services.press('queue', button, { position: '3' });
  store.dispatch(getActivePA({ idMeeting: null }));
  await waitFor(() => expect(entry().posicaoFila).toBe(3));
  await draw(
    <NavigationContainer ref={navigationRef} navigationInChildEnabled>
      <InitialStackScreen />
      <Alert />
    </NavigationContainer>,
  );
  await screen.findByText('Serviços');
}

const openQueue = () => act(() => navigate('FilaEspera'));

async function cancel() {
  await press('Cancelar atendimento');
  await press('CANCELAR', 2);
}

beforeAll(async () => {
  services = await startOperator();
  configuration = getConfigurador(store.getState());
  store.dispatch(setEsquemaCorSuccess(testScheme));
  localStorage.setItem(PERMISSION_KEY, 'granted');
  for (const name of ['camera', 'microphone']) localStorage.setItem(`permission:${name}`, 'granted');
});
beforeEach(async () => {
  services.reset();
  configure({});
  for (const action of [closeAlert(), setLogoutSuccess(), setLoginSuccess(services.signIn('marina'))])
    store.dispatch(action);
  store.dispatch(setConviteUsobiometria());
  await checkPermissionPushNotification();
});
afterAll(() => services.close());

test('banner and screen show the present position, and closing the screen returns to the tabs', async () => {
  await wait();
  await sockets(1);
  await services.press('queue', 'advance');
  await press('Posição na fila: Teleconsulta | Pronto atendimento 2º');
  await screen.findByText('Você está na fila');
  await sockets(2);
  await services.press('queue', 'advance');
  await screen.findByText('Você é o próximo!');
  await press('Fechar');
  await screen.findByText('1º');
  expect(rootRoutes()).toEqual(['TabInicial']);
  await sockets(1);
});

test("if the operator has no teleconsultations, there is no banner and the queue's screen closes at once", async () => {
  configure({ aplicacao: { ...configuration?.aplicacao, utilizaTelecare: false } });
  await wait();
  expect(screen.queryByText('Posição na fila:')).toBeNull();
  await openQueue();
  await waitFor(() => expect(rootRoutes()).toEqual(['TabInicial']));
});

test('the queue for a booth has its own texts, and a box instead of the back button at the end', async () => {
  const cabineAtendimento = { labelBotaoVoltarFilaEspera: 'Sair', textoBoxProximoCabineAtendimento: 'Entre na cabine' };
  configure({ aplicacao: { ...configuration?.aplicacao, cabineAtendimento } });
  await wait('enterBooth');
  await press('Posição na fila: Consulta | Cabine de atendimento 3º');
  await screen.findByText('Sair');
  expect(screen.queryByText('Entre na cabine')).toBeNull();
  await services.press('queue', 'move', { position: '1' });
  await screen.findByText('Entre na cabine');
  expect(screen.queryByText('Sair')).toBeNull();
});

test.each([
  ['cancel', 'Seu atendimento foi cancelado!', true],
  ['remove', '', true],
  ['finish', '', false],
])('"%s" ends the wait', async (button, message, keepsMeeting) => {
  await wait();
  store.dispatch(setMeetingAtiva({ idMeeting: entry().idMeeting }));
  await openQueue();
  await sockets(2);
  await services.press('queue', button);
  await sockets(0);
  expect(rootRoutes()).toEqual(['TabInicial']);
  expect(alert().message).toBe(message);
  expect(Boolean(getMeetingAtiva(store.getState()))).toBe(keepsMeeting);
  await waitFor(() => expect(screen.queryByText('Posição na fila:')).toBeNull());
  // Otherwise the next request would be taken for one that has a place.
  expect(entry().posicaoFila).toBe(0);
});

test('the summary closes when the place in the queue is gone', async () => {
  await wait();
  await openQueue();
  await press('Ver detalhes da solicitação');
  await act(() => void store.dispatch(clearPAData()));
  await waitFor(() => expect(rootRoutes()).toEqual(['TabInicial']));
  await sockets(0);
});

const roomStays = ['TabInicial', 'FilaEspera', 'TelecareStack'];

test.each([
  ['at once in its own waiting room, which closes', () => entry().idMeeting, true, ['TabInicial'], true],
  ['there also when only a later question reveals it', () => entry().idMeeting, false, ['TabInicial'], true],
  ["after another meeting's waiting room", () => 'meeting-7301', true, roomStays, false],
])("the operator's cancellation is told %s", async (_, idOf, isHeard, routes, isTold) => {
  await wait();
  await openQueue();
  await act(() => navigate('TelecareStack', { screen: 'SalaEsperaTelecare', params: { idMeeting: idOf() } }));
  await screen.findByText(/^Você está na sala de espera/);
  if (!isHeard) {
    await waitFor(() => expect(services.shown('realtime')).toHaveLength(4));
    await services.press('realtime', 'down');
    await sockets(0);
    store.dispatch(checkPA());
  }
  await services.press('queue', 'cancel');
  await waitFor(() => expect(entry().posicaoFila).toBe(0));
  await waitFor(() => expect(rootRoutes()).toEqual(routes));
  expect(alert().visible).toBe(isTold);
  if (!isTold) await goBack();
  await waitFor(() => expect(alert().message).toBe('Seu atendimento foi cancelado!'));
});

test('a failed or refused cancellation keeps the place in the queue; a successful one opens the list', async () => {
  await wait();
  const { idSenha } = entry();
  await openQueue();
  await press('Ver detalhes da solicitação');
  const refused = { data: { cancelado: false, message: 'Tarde demais', mensagem: 'Outra' } };
  for (const [body, message] of [
    [{}, mensagensPadrao.mensagemErroApi],
    [refused, 'Tarde demais'],
  ] as const) {
    services.set('cancelarConsultaPA', { body }, 1);
    await cancel();
    await screen.findByText(message);
    await press('Entendi');
    expect(entry().idSenha).toBe(idSenha);
  }
  await cancel();
  await screen.findByText(/Você saiu da fila/);
  expect(services.received('cancelarConsultaPA')).toMatchObject(Array(3).fill({ body: { negocio: { idSenha } } }));
  expect([rootRoutes(), entry().paciente]).toEqual([['TabInicial'], null]);
  await press('CONCLUIDO');
  await arriveAt('ListaConsultas');
});

test('the summary opens the list of appointments, even if a record was open there', async () => {
  await wait();
  for (let visit = 0; visit < 2; visit++) {
    await act(() => navigate('FinalizaAgendamentoProntoAtendimento'));
    await press('Ver minhas consultas');
    await arriveAt('ListaConsultas');
    await act(() => navigate('MinhasConsultas', { screen: 'HistoricoConsultas', params: { lista: [] } }));
    await arriveAt('HistoricoConsultas');
  }
});

test('the summary also opens the appointments if they are a tab', async () => {
  const appointments = findFunctionalityById(configuration?.dashBoard ?? [], '53');
  configure({ dashBoard: [], tabBar: [...(configuration?.tabBar ?? []), appointments] });
  await wait('enterBooth');
  await openQueue();
  await press('Ver o resumo do pedido');
  await press('Ver minhas consultas');
  await arriveAt('ListaConsultas');
});

test("if the operator doesn't offer appointments, an alert tells of a cancellation, also one without data", async () => {
  configure({ dashBoard: [] });
  await services.press('manners', 'choose', { successes: 'bare' });
  await wait();
  await openQueue();
  await press('Ver detalhes da solicitação');
  await cancel();
  await waitFor(() => expect(entry().paciente).toBeNull());
  await screen.findByText('Consulta cancelada');
  await waitFor(() => expect(rootRoutes()).toEqual(['TabInicial']));
});
