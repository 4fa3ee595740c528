import { act } from '@testing-library/react-native';
import { drawHook } from '../../ui/testing';
import { setConfigSuccess, updateConfigSuccess } from '../config/slice';
import { composeTestStore, startTestServer, until } from '../http/testing';
import { store } from '../store';
import { clearConfigFuncionalidade, setConfigFuncionalidadeSuccess } from './slice';
import { useConfig } from './useConfig';
import { configFuncionalidadeSaga } from './worker';

const boletos = {
  idFuncionalidade: '14',
  rotas: { lista: { urlBase: 'boletos' } },
  parametros: { textos: { titulo: 'Boletos' }, dashboard: { perfilUsuario: 'beneficiario' } },
};

let server: Awaited<ReturnType<typeof startTestServer>>;
let actions: Awaited<ReturnType<typeof composeTestStore>>;

const open = (...inputs: Parameters<typeof useConfig>) => drawHook(() => useConfig(...inputs));
const typesOf = () => actions.map(({ type }) => type);
const count = (type: string) => typesOf().filter((seen) => seen === type).length;
const fetched = (times: number) =>
  act(() =>
    until(() => count('14:SET_CONFIG_FUNCIONALIDADE_SUCCESS') + count('14:SET_CONFIG_FUNCIONALIDADE_ERROR') === times),
  );

beforeAll(async () => {
  server = await startTestServer();
  actions = await composeTestStore(configFuncionalidadeSaga);
});

afterAll(() => server.close());

beforeEach(() => {
  store.dispatch(clearConfigFuncionalidade('14'));
  server.answer = () => ({ body: boletos });
  server.received.length = actions.length = 0;
});

test('a screen fetches its configuration, again after it was cleared, and clears it on closing', async () => {
  server.answer = () => ({ body: { ...boletos, parametros: { ...boletos.parametros, exibeHeader: 'false' } } });
  const screen = await open('14', { clearOnClose: true });
  expect(screen.result.current.loadingConfigFuncionalidade).toBe(true);
  await screen.rerender({});
  await fetched(1);
  expect(screen.result.current).toMatchObject({
    configFuncionalidade: boletos,
    parametrosFuncionalidade: { exibeHeader: false },
    rotasFuncionalidade: boletos.rotas,
    textosFuncionalidade: { titulo: 'Boletos' },
    perfilUsuario: 'beneficiario',
    loadingConfigFuncionalidade: false,
    errorConfig: null,
  });
  expect(server.received).toHaveLength(1);
  expect(server.received[0]).toMatchObject({
    path: '/privado/vexo/serverless/v1/setup/funcionalidade',
    headers: { 'cache-control': 'no-cache, no-store' },
    query: { funcionalidade: '14' },
  });
  await act(async () => void store.dispatch(clearConfigFuncionalidade('14')));
  await fetched(2);
  await screen.unmount();
  expect(typesOf().at(-1)).toBe('14:CLEAR_CONFIG');
});

test('a tab and a card share a configuration until both have closed', async () => {
  const tab = await open('14');
  const card = await open('14', { clearOnClose: true });
  await card.unmount();
  expect(count('14:CLEAR_CONFIG')).toBe(0);
  await tab.unmount();
  expect(count('14:CLEAR_CONFIG')).toBe(1);
});

test('a failure stays until the screen fetches again, and closing clears nothing unless asked to', async () => {
  server.answer = () => ({ body: { pagina: 'de outro serviço' } });
  const screen = await open('14');
  await fetched(1);
  expect(screen.result.current).toMatchObject({ errorConfig: { statusCode: 500 }, loadingConfigFuncionalidade: false });
  expect(server.received).toHaveLength(1);
  server.answer = () => ({ body: boletos });
  await act(async () => screen.result.current.fetchConfig());
  await fetched(2);
  expect(screen.result.current).toMatchObject({ errorConfig: null, configFuncionalidade: boletos });
  await screen.unmount();
  expect(count('14:CLEAR_CONFIG')).toBe(0);
});

test('with `fetchOnOpen` each opening fetches once, whether the state has a configuration or not', async () => {
  for (const opening of [1, 2]) {
    const screen = await open('14', { fetchOnOpen: true });
    await fetched(opening);
    await screen.unmount();
    expect(count('SET_CONFIG_FUNCIONALIDADE_SAGA')).toBe(opening);
  }
});

test('a configuration that an older version has stored is fetched again with the next general one, and then stays', async () => {
  store.dispatch(setConfigFuncionalidadeSuccess('14', boletos));
  for (const _ of [1, 2]) {
    store.dispatch(updateConfigSuccess({ aplicacao: { versaoConfiguracao: 'nova' } }));
    expect(count('SET_CONFIG_FUNCIONALIDADE_SAGA')).toBe(1);
    await fetched(2);
  }
});

test('an access screen uses its part of the general configuration and fetches nothing', async () => {
  const login = { ativo: true, parametros: { textos: { titulo: 'Entrar' } } };
  store.dispatch(setConfigSuccess({ configuracaoAcesso: { login } }));
  const { result } = await open('9');
  expect(result.current).toMatchObject({ configFuncionalidade: login, textosFuncionalidade: { titulo: 'Entrar' } });
  expect(typesOf()).toEqual(['SET_CONFIG_SUCCESS']);
});
