import { composeTestStore, startTestServer, until } from '../http/testing';
import { store } from '../store';
import { getCorPrimariaAplicacao, setEsquemaCorFailure, setEsquemaCorRequest, setEsquemaCorSuccess } from './slice';
import { esquemaCorSaga } from './worker';

const blue = { aplicacao: { corPrimariaAplicacao: '#0000ff' }, imagensMobile: { logoLoginMobile: 'login.png' } };
const green = { aplicacao: { corPrimariaAplicacao: '#00ff00' } };
const failed = { status: 500, body: { message: 'Falhou', data: { motivo: 'x' } } };
const portal = { body: '<html>Wi-Fi</html>' };
const other = { body: { corPrimariaAplicacao: '#ff0000' } };

let server: Awaited<ReturnType<typeof startTestServer>>;
const preloaded: string[] = [];
/** The colours that a member would have seen, in their order. */
let seen = new Set<string | undefined>();

beforeAll(async () => {
  server = await startTestServer();
  await composeTestStore(esquemaCorSaga);
  store.subscribe(() => seen.add(getCorPrimariaAplicacao(store.getState())));
  class BrowserImage {
    set src(address: string) {
      preloaded.push(address);
    }
  }
  Object.assign(globalThis, { Image: BrowserImage });
});

afterAll(() => server.close());

test.each([
  ["the member's own", { body: blue }, {}, { data: blue, error: false }, ['verde'], ['login.png']],
  ["the operator's in its place", failed, { body: blue }, { data: blue, error: false }, ['verde', ''], ['login.png']],
  ['the one before when both fail', portal, failed, { data: green, error: { motivo: 'x' } }, ['verde', ''], []],
  ['the one before when an answer is no scheme', other, portal, { data: green }, ['verde', ''], []],
])('the colours are %s', async (_, own, standard, expected, names, logos) => {
  store.dispatch(setEsquemaCorSuccess(green));
  server.received.length = preloaded.length = 0;
  seen = new Set();
  server.answer = ({ query }) => (query.esquemaCor ? own : standard);
  store.dispatch(setEsquemaCorRequest({ esquemaCor: 'verde', versao: '12' }));
  await until(() => !store.getState().esquemaCor.loading);
  expect(store.getState().esquemaCor).toMatchObject(expected);
  expect([...seen]).toEqual([...new Set(['#00ff00', expected.data.aplicacao.corPrimariaAplicacao])]);
  expect(server.received.map(({ query }) => query.esquemaCor)).toEqual(names);
  expect(preloaded).toEqual(logos);
});

test('colours that fail repeatedly and then come back unchanged are stored and drawn only once', () => {
  const after = (action: { type: string }) => {
    store.dispatch(action);
    return store.getState().esquemaCor;
  };
  const { data } = after(setEsquemaCorSuccess(green));
  const refused = after(setEsquemaCorFailure({ data: { motivo: 'x' } }));
  expect(after(setEsquemaCorFailure({ data: { motivo: 'x' } }))).toBe(refused);
  expect(after(setEsquemaCorSuccess(structuredClone(green))).data).toBe(data);
});
