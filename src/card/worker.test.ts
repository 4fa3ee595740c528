import { call } from 'redux-saga/effects';
import { fetchBundleConfiguracaoSuccess } from '../core/bundle/slice';
import { setConfigSuccess } from '../core/config';
import { composeTestStore, startTestServer, until } from '../core/http/testing';
import { store } from '../core/store';
import { cartaoVirtualReducer, fetchCartaoVirtualSuccess } from './slice';
import { fetchCartaoVirtual, fetchConfigCartaoVirtual } from './worker';

const loaded = { modelo: '1', cartaoVirtual: { frente: { html: 'a' } } };
const earlier = cartaoVirtualReducer(undefined, fetchCartaoVirtualSuccess([{ modelo: '0' }], ['0']));

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

const failure = 'CARTAO_VIRTUAL:FETCH_DATA_ERROR';
const configFailure = '3:SET_CONFIG_FUNCIONALIDADE_ERROR';
const config = { body: { idFuncionalidade: '3' } };

test.each([
  [
    'a list',
    { body: [loaded, null] },
    config,
    'CARTAO_VIRTUAL:FETCH_DATA_SUCCESS',
    '3:SET_CONFIG_FUNCIONALIDADE_SUCCESS',
  ],
  ['a list inside a record', { body: { data: [loaded] } }, config, failure, '3:SET_CONFIG_FUNCIONALIDADE_SUCCESS'],
  ['a refusal with a list', { status: 422, body: { data: [loaded] } }, { status: 500 }, failure, configFailure],
])('%s', async (_, models, configuration, modelsEnd, configEnd) => {
  server.answer = ({ path }) => (path === '/modelos' ? models : configuration);
  const actions = await composeTestStore(function* () {
    yield call(until, () => Boolean(store.getState().configurador.data.aplicacao));
    yield* fetchCartaoVirtual({ payload: { modelos: ['1', '1', undefined] } });
    yield* fetchConfigCartaoVirtual();
  });
  store.dispatch(fetchBundleConfiguracaoSuccess('com.example'));
  const rotas = { obterModelosCartaoVirtual: { rota: `${server.url}/modelos`, metodo: 'POST' } };
  store.dispatch(setConfigSuccess({ aplicacao: { rotas } }));
  await until(() => actions.at(-1)?.type === configEnd);
  const end = actions.find(({ type }) => type === modelsEnd);
  const { data } = cartaoVirtualReducer(earlier, end as Parameters<typeof cartaoVirtualReducer>[1]);
  expect(data).toEqual(modelsEnd === failure ? earlier.data : [loaded]);
});
