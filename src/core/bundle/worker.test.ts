import { setEsquemaCorSuccess } from '../colourScheme/slice';
import { setConfigSuccess } from '../config/slice';
import { isHollow } from '../helpers/values';
import { composeTestStore, startTestServer, until } from '../http/testing';
import { setLoginLoading, setLoginSuccess, setLogoutSuccess } from '../member/slice';
import { store } from '../store';
import { fetchBundleConfiguracao, fetchBundleConfiguracaoSuccess } from './slice';
import { bundleConfiguracaoSaga } from './worker';

const failed = (message: string) => ({ status: 503, body: { message } });
const found = { body: { bundleConfiguracao: 'com.example.operadora' } };
const portal = { body: '<html>Wi-Fi</html>' };

let server: Awaited<ReturnType<typeof startTestServer>>;
const state = () => store.getState().bundleConfiguracao;
let pauses = 0;

beforeAll(async () => {
  server = await startTestServer();
  await composeTestStore(bundleConfiguracaoSaga);
  // Counts the worker's pauses of a second, and skips them.
  const wait = globalThis.setTimeout;
  jest.spyOn(globalThis, 'setTimeout').mockImplementation(((run: () => void, time?: number) => {
    if (time === 1000) pauses += 1;
    return wait(run, time === 1000 ? 0 : time);
  }) as typeof setTimeout);
});

afterAll(() => {
  jest.restoreAllMocks();
  server.close();
});

async function run(answers: object[]) {
  server.received.length = 0;
  pauses = 0;
  server.answer = () => answers[server.received.length - 1] ?? {};
  store.dispatch(fetchBundleConfiguracao());
  await until(() => !state().loading);
}

test.each([
  ['the third message is kept', [failed('um'), failed('dois'), failed('três')], 'três'],
  [
    'an answer without a bundle names no cause',
    [{ body: {} }, { body: {} }, { body: {} }],
    'Erro ao buscar a configuração',
  ],
])('gives up after three attempts: %s', async (_, answers, error) => {
  await run(answers);
  expect(state()).toEqual({ bundle: null, error, loading: false });
  expect(server.received).toHaveLength(3);
  expect(pauses).toBe(2);
});

test("tries again after a pause, sends the installation's own bundle id, and keeps the answer", async () => {
  await run([portal, found]);
  expect(state()).toEqual({ bundle: 'com.example.operadora', error: null, loading: false });
  expect(server.received).toHaveLength(2);
  expect(pauses).toBe(1);
  expect(server.received[0]).toMatchObject({
    path: '/privado/vexo/serverless/v1/bundleConfig',
    headers: { bundle: 'com.example.zelumar', 'content-type': 'application/json' },
    query: { bundleAplicacao: 'com.example.zelumar', plataforma: 'android' },
  });
});

test.each([
  ['a visitor gets it, with nothing left of the stored one', setLogoutSuccess(), 'com.example.operadora'],
  ['a member keeps the stored one', setLoginSuccess({ token: 't' }), 'com.example.antiga'],
  ['so does somebody who is logging in', setLoginLoading(true), 'com.example.antiga'],
])('the answer names another operator: %s', async (_, session, expected) => {
  store.dispatch(fetchBundleConfiguracaoSuccess('com.example.antiga'));
  store.dispatch(setConfigSuccess({ aplicacao: { bundle: 'com.example.antiga' } }));
  store.dispatch(setEsquemaCorSuccess({ aplicacao: {} }));
  store.dispatch(setLogoutSuccess());
  store.dispatch(session);
  await run([found]);
  expect(state().bundle).toBe(expected);
  const { configurador, esquemaCor } = store.getState();
  const settings = [configurador, esquemaCor].map(({ data }) => !isHollow(data));
  expect(settings).toEqual(Array(2).fill(expected === 'com.example.antiga'));
});

test.each([[[]], [{ id: 7 }], [7], ['  ']])(
  'a visitor keeps the stored operator if the answer names %j',
  async (bundleConfiguracao) => {
    store.dispatch(setLogoutSuccess());
    store.dispatch(fetchBundleConfiguracaoSuccess('com.example.antiga'));
    await run([{ body: { bundleConfiguracao } }]);
    expect(state().bundle).toBe('com.example.antiga');
  },
);
