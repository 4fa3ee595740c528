import { composeTestStore, startTestServer, until } from '../http/testing';
import { store } from '../store';
import { completeScheme } from './colours';
import {
  clearEsquemaCor,
  getCorPrimariaAplicacao,
  setEsquemaCorFailure,
  setEsquemaCorRequest,
  setEsquemaCorSuccess,
} from './slice';
import { esquemaCorSaga } from './worker';

const blue = { aplicacao: { corPrimariaAplicacao: '#0000ff' }, imagensMobile: { logoLoginMobile: 'login.png' } };
const green = { aplicacao: { corPrimariaAplicacao: '#006600' } };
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
  expect([...seen]).toEqual([...new Set(['#006600', expected.data.aplicacao.corPrimariaAplicacao])]);
  expect(server.received.map(({ query }) => query.esquemaCor)).toEqual(names);
  expect(preloaded).toEqual(logos);
});

const accent = (corPrimariaAplicacao: string | null) => ({ aplicacao: { corPrimariaAplicacao } });
const button = (corBotaoPrincipal: string | null) => ({ botaoPrincipal: { corBotaoPrincipal } });

test.each([
  ['lacks its "#"', accent('0B7A75 '), accent('#0B7A75'), ['verde']],
  ['has an opacity', accent('#0B7A75FF'), accent('#0B7A75'), ['verde']],
  ['is a word', accent('azul'), accent('#006600'), ['verde', '']],
  ['is empty', accent(''), accent('#006600'), ['verde', '']],
  ['is null', accent(null), accent('#006600'), ['verde', '']],
  ['of the button is missing', accent('#0B7A75'), button('#0B7A75'), ['verde']],
  ['of the button is null', { ...accent('#0B7A75'), ...button(null) }, button('#0B7A75'), ['verde']],
  [
    'of the button is a word',
    { ...accent('#0B7A75'), ...button('azul') },
    { ...accent('#0B7A75'), ...button('#0B7A75') },
    ['verde', ''],
  ],
  ['is light', accent('#FFD600'), { ...accent('#AD9200'), ...button('#AD9200') }, ['verde']],
  ['is white', accent('#FFFFFF'), accent('#949494'), ['verde']],
  [
    'is light and the button has its own',
    { ...accent('#FFD600'), ...button('#FFD600') },
    { ...accent('#AD9200'), ...button('#FFD600') },
    ['verde'],
  ],
])("if a colour of the member's scheme %s, it is replaced", async (_, written, shown, names) => {
  server.received.length = 0;
  server.answer = ({ query }) => ({ body: query.esquemaCor ? written : green });
  store.dispatch(setEsquemaCorRequest({ esquemaCor: 'verde', versao: '12' }));
  await until(() => !store.getState().esquemaCor.loading);
  const { data } = store.getState().esquemaCor;
  expect(data).toMatchObject(shown);
  expect(completeScheme(data)).toEqual(data); // as at the next start
  expect(server.received.map(({ query }) => query.esquemaCor)).toEqual(names);
});

test.each([
  ['are wrong too', { ...accent('azul'), ...button('') }],
  ['are missing', { aplicacao: {} }],
])("if the operator's own colours %s, buttons and accents have built-in ones", async (_, body) => {
  store.dispatch(clearEsquemaCor());
  server.answer = () => ({ body });
  store.dispatch(setEsquemaCorRequest({}));
  await until(() => !store.getState().esquemaCor.loading);
  expect(store.getState().esquemaCor.data).toEqual({
    ...accent('#333333'),
    botaoPrincipal: { corBotaoPrincipal: '#333333', corTextoBotaoPrincipal: '#FFFFFF' },
    botaoNegativo: { corBotaoNegativo: '#E33333', corTextoBotaoNegativo: '#FFFFFF' },
  });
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
