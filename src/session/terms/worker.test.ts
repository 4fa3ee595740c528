import { untilQuiet } from '../../../services/testing/quiet';
import { fetchBundleConfiguracaoSuccess } from '../../core/bundle/slice';
import { setConfigSuccess } from '../../core/config';
import { composeTestStore, startTestServer, until } from '../../core/http/testing';
import { verificaAceite } from '../../core/member/slice';
import { store } from '../../core/store';
import { aceitaTermoSuccess } from './slice';
import { termosUsoSaga } from './worker';

let server: Awaited<ReturnType<typeof startTestServer>>;
let actions: Awaited<ReturnType<typeof composeTestStore>>;

beforeAll(async () => {
  server = await startTestServer();
  actions = await composeTestStore(termosUsoSaga);
  store.dispatch(fetchBundleConfiguracaoSuccess('com.example'));
  const rota = { rota: `${server.url}/aceite`, metodo: 'POST' };
  store.dispatch(setConfigSuccess({ aplicacao: { rotas: { termosUsoVerificarAceite: rota } } }));
});
afterAll(() => server.close());
beforeEach(() => {
  actions.length = 0;
  server.received.length = 0;
});

const success = (data: string) => ({ type: 'TERMOS:VERIFICA_ACEITE_SUCCESS', payload: { data } });
const check = () => store.dispatch(verificaAceite({ idTermoUsoPlataforma: '7' }));

test.each([
  ['true', { body: { data: { aceito: true } } }, success('ACEITO')],
  ['the text "true"', { body: { data: { aceito: 'true' } } }, success('NAO_ACEITO')],
  ['1', { body: { data: { aceito: 1 } } }, success('NAO_ACEITO')],
  ['nothing', {}, success('NAO_ACEITO')],
  ['a refusal', { body: { status: false, data: { aceito: false } } }, success('NAO_ACEITO')],
  ['maintenance', { body: { status: false } }, { type: 'TERMOS:VERIFICA_ACEITE_FAILURE' }],
  [
    'no terms',
    { body: { status: false, message: 'Nenhum termo encontrado' } },
    { type: 'TERMOS:VERIFICA_ACEITE_FAILURE' },
  ],
  ['a failure', { status: 503 }, { type: 'TERMOS:VERIFICA_ACEITE_FAILURE', payload: { error: { statusCode: 503 } } }],
])('an answer of %s', async (_, answer, expected) => {
  server.answer = () => answer;
  check();
  await until(() => actions.length === 2);
  expect(actions[1]).toMatchObject(expected);
  expect(server.received[0]?.body).toMatchObject({ negocio: { id_termo_uso_plat: '7' } });
});

test('terms that are accepted during the check are not asked for again', async () => {
  server.answer = () => {
    store.dispatch(aceitaTermoSuccess({ data: 'ACEITO' }));
    return { body: { data: { aceito: false } } };
  };
  check();
  await untilQuiet();
  expect(actions.map(({ type }) => type)).toEqual(['TERMOS:VERIFICA_ACEITE', 'TERMOS:ACEITE_TERMO_SUCCESS']);
});
