import { setTimeout } from 'node:timers/promises';
import { untilQuiet } from '../../../services/testing/quiet';
import { openDialogs } from '../../platform/browser/dialog';
import { drawHook } from '../../ui/testing';
import { fetchBundleConfiguracaoSuccess } from '../bundle/slice';
import { useWhenStale } from '../hooks/stale';
import { composeTestStore, startTestServer, until } from '../http/testing';
import { setLoginSuccess, setLogoutSuccess } from '../member/slice';
import { updateNetInfo } from '../network/slice';
import { getDataAtualizacaoRegistroMensageria, setDataAtualizacaoRegistroMensageria } from '../push/slice';
import { store } from '../store';
import type { ConfiguracaoGeral } from '../types';
import { clearConfig, setConfig, setConfigSuccess, updateConfig } from './slice';
import { configSaga } from './worker';

const setup = '/privado/vexo/serverless/v1/setup';
const esquema = { aplicacao: { corPrimariaAplicacao: '#112233' }, imagensMobile: null };
const config = (versaoConfiguracao: string, aplicacao = {}): ConfiguracaoGeral => ({
  aplicacao: { bundle: 'com.example.operadora', versaoConfiguracao, ...aplicacao },
  configuracaoAcesso: { login: { ativo: true, parametros: { idTermosUso: 'termo-1' } } },
});

let server: Awaited<ReturnType<typeof startTestServer>>;
let actions: Awaited<ReturnType<typeof composeTestStore>>;
let answer: Awaited<ReturnType<typeof server.answer>>;

const state = () => store.getState().configurador;
const typesOf = () => actions.map(({ type }) => type);
const ended = (type: string) => until(() => typesOf().includes(type));
const setOnline = (onLine: boolean) =>
  Object.defineProperty(globalThis, 'navigator', { value: { onLine }, configurable: true });

beforeAll(async () => {
  server = await startTestServer();
  actions = await composeTestStore(configSaga);
  store.dispatch(fetchBundleConfiguracaoSuccess('com.example.operadora'));
});

afterAll(() => server.close());

beforeEach(() => {
  setOnline(true);
  store.dispatch(updateNetInfo({ isConnected: true, type: 'wifi' }));
  store.dispatch(setLogoutSuccess());
  store.dispatch(clearConfig());
  server.received.length = 0;
  server.answer = ({ path }) => (path === setup ? answer : { body: esquema });
  actions.length = 0;
});

test('a first load asks for the installed version and stores the colours before the configuration', async () => {
  answer = { body: config('12', { estilo: { a: 1 } }) };
  store.dispatch(setConfig());
  await until(() => typesOf().length === 5);
  expect(typesOf()).toEqual([
    'SET_CONFIG_SAGA',
    'SET_CONFIG_LOADING',
    'SET_ESQUEMA_COR_SUCCESS',
    'SET_CONFIG_SUCCESS',
    'SET_CONFIG_LOADING',
  ]);
  expect(state()).toEqual({ data: config('12'), error: false, loading: false });
  const [first, colours] = server.received;
  expect(first).toMatchObject({
    method: 'GET',
    headers: { 'content-type': 'application/json', canal_atendimento: 'appMobile', bundle: 'com.example.operadora' },
    query: { bundle: 'com.example.operadora', plataforma: 'android' },
  });
  expect(colours).toMatchObject({ path: `${setup}/esquemaCor`, query: { versao: '12' } });
  expect(colours?.query).not.toHaveProperty('esquemaCor');
});

test('a first load without a connection fails as offline', async () => {
  setOnline(false);
  store.dispatch(setConfig());
  await until(() => Boolean(state().error));
  expect(state()).toMatchObject({ data: {}, error: { internetConnection: false, statusCode: null }, loading: false });
  expect(server.received).toHaveLength(0);
});

const message = 'Não foi possível realizar esta ação. Tente novamente mais tarde ou entre em contato com o suporte.';

test.each([
  ['a server that is down', { status: 503, body: { message: 'Em manutenção' } }, 'Em manutenção'],
  ['a Wi-Fi login page', { body: '<html></html>' }, message],
  ['an answer to something else', { body: { aplicacao: {}, tabBar: [] } }, message],
])('%s replaces nothing', async (_, failure, error) => {
  answer = failure;
  store.dispatch(setConfig());
  await until(() => typesOf().at(-1) === 'SET_CONFIG_LOADING' && !state().loading);
  expect(state()).toMatchObject({ data: {}, error: { status: false, message: error }, loading: false });

  store.dispatch(setConfigSuccess(config('11')));
  store.dispatch(updateConfig());
  await ended('UPDATE_CONFIG_ERROR');
  expect(state()).toEqual({ data: config('11'), error, loading: false });
  expect(typesOf()).not.toContain('SET_ESQUEMA_COR_SUCCESS');
});

test.each([
  ['a member', true, 'verde', ['TERMOS:VERIFICA_ACEITE', 'SET_ESQUEMA_COR_SUCCESS', 'UPDATE_CONFIG_SUCCESS']],
  ['a visitor', false, undefined, ['SET_ESQUEMA_COR_SUCCESS', 'UPDATE_CONFIG_SUCCESS']],
])('a refresh for %s', async (_, isLogged, esquemaCor, expected) => {
  if (isLogged) store.dispatch(setLoginSuccess({ token: 'token-1', usuarioLogado: { esquemaCor } }));
  store.dispatch(setConfigSuccess(config('11')));
  actions.length = 0;
  answer = { body: config('12') };
  store.dispatch(updateConfig());
  await ended('UPDATE_CONFIG_SUCCESS');
  expect(typesOf()).toEqual(['UPDATE_CONFIG_SAGA', ...expected]);
  expect(server.received[1]?.query).toEqual({ bundle: 'com.example.operadora', versao: '11', esquemaCor });
});

test('a refresh that brings nothing new keeps the state as it was, also after a failed refresh', async () => {
  answer = { body: config('12') };
  store.dispatch(updateConfig());
  await ended('UPDATE_CONFIG_SUCCESS');
  const { configurador, esquemaCor } = store.getState();
  actions.length = 0;
  store.dispatch(updateConfig());
  await ended('UPDATE_CONFIG_SUCCESS');
  expect(state()).toBe(configurador);
  expect(store.getState().esquemaCor).toBe(esquemaCor);

  const refresh = async (next: typeof answer, end: string) => {
    answer = next;
    actions.length = 0;
    store.dispatch(updateConfig());
    await ended(end);
    return state();
  };
  const failed = await refresh({ status: 503 }, 'UPDATE_CONFIG_ERROR');
  expect(await refresh({ status: 503 }, 'UPDATE_CONFIG_ERROR')).toBe(failed);
  const { data } = await refresh({ body: config('12') }, 'UPDATE_CONFIG_SUCCESS');
  expect(data).toBe(configurador.data);
});

test.each<[string, ConfiguracaoGeral['aplicacao'], number]>([
  ['changes a text', { textos: { vinculoContrato: 'Plano' } }, 0],
  ['moves a server', { rotas: { kxHub: { rota: 'https://b.example' } } }, 1],
  ['changes the hash that each call carries', { kxhash: 'b' }, 1],
])(
  'the operator %s: what is shown loads again, and the phone registers anew, only if its servers are others',
  async (_, changed, times) => {
    const old = { kxhash: 'a', rotas: { kxHub: { rota: 'https://a.example' } } };
    const onStale = jest.fn();
    await drawHook(() => useWhenStale('14', onStale));
    store.dispatch(setConfigSuccess(config('11', old)));
    store.dispatch(setDataAtualizacaoRegistroMensageria(1));
    answer = { body: config('12', { ...old, ...changed }) };
    store.dispatch(updateConfig());
    await ended('UPDATE_CONFIG_SUCCESS');
    await untilQuiet();
    expect(onStale).toHaveBeenCalledTimes(times);
    expect(getDataAtualizacaoRegistroMensageria(store.getState())).toBe(times ? null : 1);
  },
);

test("a load that still runs when the member leaves a sandbox operator doesn't store its configuration", async () => {
  let isAsked = false;
  server.answer = ({ path }) => {
    if (path !== setup) isAsked = true;
    else store.dispatch(clearConfig());
    return { body: path === setup ? config('12') : esquema };
  };
  store.dispatch(updateConfig());
  await until(() => typesOf().includes('CLEAR_CONFIG'));
  await untilQuiet();
  expect(isAsked).toBe(false);
  expect(state().data).toEqual({});
});

test('a time-out of one second, which an operator once set by mistake, lets its correction through', async () => {
  store.dispatch(setConfigSuccess(config('11', { mobile: { timeoutRequestHTTP: 1 } })));
  answer = { body: config('12', { mobile: { timeoutRequestHTTP: 60 } }) };
  server.answer = async ({ path }) => {
    await setTimeout(path === setup ? 1100 : 0);
    return path === setup ? (answer ?? {}) : { body: esquema };
  };
  store.dispatch(updateConfig());
  await until(() => /^UPDATE_CONFIG_(SUCCESS|ERROR)$/.test(typesOf().at(-1) ?? ''));
  expect(state().data).toEqual(config('12', { mobile: { timeoutRequestHTTP: 60 } }));
});

test('a member whose application is too old is sent to the store', async () => {
  answer = { body: config('12', { versaoMinimaAndroid: '99.0', idAppLojaAndroid: 'com.example.loja' }) };
  store.dispatch(setConfig());
  await ended('SET_CONFIG_SUCCESS');
  const [dialog] = openDialogs;
  expect(dialog).toMatchObject({ title: 'Atualização de versão', options: ['Ir para loja'] });
  dialog?.choose(0);
  await until(() => openDialogs.length > 0);
  expect(openDialogs[0]?.message).toContain('market://details?id=com.example.loja');
  openDialogs[0]?.choose(0);
});
