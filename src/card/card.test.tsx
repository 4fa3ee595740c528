import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import type { Services } from '../../services/index';
import { without } from '../../services/testing/without';
import { drawApplication, press, startOperator, storedTexts } from '../app/testing';
import { getConfigurador, updateConfig } from '../core/config';
import { renderizadorFuncionalidade } from '../core/functionalities/open';
import { clearConfigFuncionalidade } from '../core/functionalityConfig/slice';
import { until } from '../core/http/testing';
import { getBeneficiarios, getUser, setLoginSuccess, setLogoutSuccess, setReloginSuccess } from '../core/member/slice';
import type { Beneficiario } from '../core/member/types';
import { mensagensPadrao } from '../core/messages';
import { getCurrentRoute, navigate } from '../core/navigation/service';
import { updateNetInfo } from '../core/network/slice';
import { store } from '../core/store';
import { restoreSlices } from '../core/store/restore';
import { whileAway } from '../platform/browser/away';
import { draw } from '../ui/testing';
import { fetchCartaoVirtualConfig, fetchCartaoVirtualSaga } from './slice';
import { FloatMenu } from './standard/FloatMenu';
import { generateToken } from './token/generateToken';
import { Timer } from './token/Timer';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
afterAll(() => services.close());

const connect = (isConnected: boolean) =>
  store.dispatch(updateNetInfo({ isConnected, type: 'cellular', details: { cellularGeneration: '4g' } }));

beforeEach(async () => {
  services.reset();
  connect(true);
  store.dispatch(setLogoutSuccess());
  store.dispatch(setLoginSuccess(services.signIn('marina')));
  store.dispatch(fetchCartaoVirtualConfig());
  store.dispatch(fetchCartaoVirtualSaga({ modelos: ['901', '902'] }));
  await until(() => !store.getState().cartaoVirtual.loading && !store.getState().configFuncionalidade3?.loading);
});

async function openSelection() {
  await drawApplication();
  navigate('TabInicial');
  await screen.findByText('Serviços');
  renderizadorFuncionalidade('3');
}

const people = { marina: '7788120001', caio: '7788120002', nina: '7788120004', dental: '9903450001' };

async function openCard(who: keyof typeof people) {
  await openSelection();
  await fireEvent.press(await screen.findByText(new RegExp(people[who])));
}

const frames = () => screen.container.queryAll(({ type }) => type === 'iframe');
const token = () => screen.findByText(/^\d{6}$/);

/** The operator changes the people, and the login is renewed. */
async function renewPeople(change: (family: Beneficiario[]) => Beneficiario[]) {
  const member = getUser(store.getState());
  await act(
    () => void store.dispatch(setReloginSuccess({ ...member, beneficiarios: change(member.beneficiarios ?? []) })),
  );
}

/** The record that the server's log has of the token on the screen. */
async function logOf({ children }: Awaited<ReturnType<typeof token>>) {
  const find = () =>
    services.received('registraLog').findLast(({ body }) => JSON.stringify(body).includes(`"token":"${children}"`));
  await until(() => Boolean(find()?.status));
  return find();
}

test.each([
  ['has run out', 0],
  ["would outlast its period, as the phone's clock was set back", 3_600_000],
])('a token that %s is replaced', async (_, left) => {
  const onFinish = jest.fn();
  await draw(<Timer duration="30" endsAt={Date.now() + left} onFinish={onFinish} />);
  expect(onFinish).toHaveBeenCalledTimes(1);
});

describe('the list of people', () => {
  test.each([
    ['failed refreshes', true],
    ['no connection, and a load that was cut short', false],
  ])('shows from what is stored after %s', async (_, isConnected) => {
    for (const name of ['funcionalidade', 'grupoFamiliar']) services.set(name, 'down');
    services.set('obterModelosCartaoVirtual', isConnected ? 'errorPage' : 'slow');
    store.dispatch(fetchCartaoVirtualSaga({ modelos: [] }));
    connect(isConnected);
    await openCard('marina');
    await screen.findByText('Cartão virtual');
  });

  test.each([
    [false, mensagensPadrao.tituloSemInternet],
    [true, mensagensPadrao.tituloErroApi],
  ])('shows why there is no configuration (connected: %s), and can try again', async (isConnected, title) => {
    store.dispatch(clearConfigFuncionalidade('3'));
    services.set('funcionalidade', 'down');
    connect(isConnected);
    await openSelection();
    await screen.findByText(title);
    services.reset();
    connect(true);
    await press('TENTAR NOVAMENTE');
    await screen.findByText(/Caio/);
  });
});

test.each([
  ['any model', [], ''],
  ["this person's model", ['901'], people.marina],
])('before a server has answered about %s, the card can be loaded again', async (_, pedidos, tapped) => {
  const member = services.signIn('marina');
  const beneficiarios = member.beneficiarios?.map((person) => {
    const isMarina = person.dadosDoPlano?.matricula === people.marina;
    return { ...person, cartao: { modeloCartao: isMarina ? '910' : '901' } };
  });
  store.dispatch(setLoginSuccess({ ...member, beneficiarios }));
  store.dispatch(restoreSlices({ cartaoVirtual: { data: [], pedidos } }));
  services.set('obterModelosCartaoVirtual', 'down');
  await openSelection();
  if (tapped) await fireEvent.press(await screen.findByText(new RegExp(tapped)));
  await screen.findByText(mensagensPadrao.tituloErroApi);
  services.reset();
  await press('TENTAR NOVAMENTE');
  await fireEvent.press(await screen.findByText(new RegExp(people.marina)));
  await screen.findByText('Carteirinha ainda não disponível');
});

test.each([
  [undefined, true],
  [null, true],
  [false, false],
])('a button that the operator sets to %s is shown: %s', async (flag, isShown) => {
  const action = jest.fn();
  const { queryByLabelText } = await draw(
    <FloatMenu showQRCode={flag} showCompartilhar={flag} callbackfrenteVerso={action} callbackCompartilhar={action} />,
  );
  expect(['QR Code', 'Compartilhar'].map((label) => queryByLabelText(label) !== null)).toEqual([isShown, isShown]);
});

test.each([
  ['marina', 'caio', '778812 0002'],
  ['dental', 'nina', 'Carteirinha ainda não disponível'],
] as const)("two quick taps, on %s's card and on %s's, show the second", async (first, second, text) => {
  await openSelection();
  const find = (who: keyof typeof people) => screen.findByText(new RegExp(people[who]));
  const cards = [await find(first), await find(second)];
  await fireEvent.press(cards[0]);
  await waitFor(() => expect(frames()).toHaveLength(2));
  await fireEvent.press(cards[1]);
  const pages = () => frames().map(({ props }) => props.srcDoc);
  await waitFor(() => expect([screen.queryByText(text) ? text : '', ...pages()].join()).toContain(text));
});

test('the stored list leaves out people without a card, and a card names the company of its own contract', async () => {
  const member = services.signIn('marina');
  const beneficiarios = member.beneficiarios?.map((person) =>
    person.dadosDoPlano?.matricula === people.caio ? { ...person, cartao: {} } : person,
  );
  const another = { numeroContrato: '1', empresaContratante: { descricao: 'Outra empresa' } };
  const contratos = [another, ...(member.contratos ?? [])];
  store.dispatch(setLoginSuccess({ ...member, beneficiarios, contratos }));
  services.set('grupoFamiliar', 'down');
  await openCard('marina');
  expect(screen.queryByText(new RegExp(people.caio), { includeHiddenElements: true })).toBeNull();
  await waitFor(() => expect(frames()).toHaveLength(2));
  for (const frame of frames()) await fireEvent(frame, 'load');
  await press('Mais informações');
  await screen.findByText('Estaleiro Vento Sul');
});

test('the open list stays while a renewed login loads the cards in advance', async () => {
  await openSelection();
  await screen.findByText(new RegExp(people.marina));
  const seen = Promise.withResolvers<void>();
  services.set('obterModelosCartaoVirtual', { delay: seen.promise });
  await act(() => void store.dispatch(fetchCartaoVirtualSaga({ modelos: ['901', '902'] })));
  expect(store.getState().cartaoVirtual.loading).toBe(true);
  expect(screen.getByText(new RegExp(people.marina))).toBeVisible();
  seen.resolve();
});

test.each([
  ['marina', '778812 9001'],
  ['dental', '990345 9001'],
] as const)(
  "an open card shows its person's new number, and that the person has left the plan (%s)",
  async (who, number) => {
    await openCard(who);
    await waitFor(() => expect(frames()).toHaveLength(2));
    await renewPeople((family) =>
      family.map(({ dadosDoPlano, ...person }) => ({
        ...person,
        dadosDoPlano: { ...dadosDoPlano, matricula: dadosDoPlano?.matricula?.replace(/0001$/, '9001') },
      })),
    );
    await waitFor(() => expect(frames().map(({ props }) => props.srcDoc)[0]).toContain(number));
    await renewPeople(() => []);
    await screen.findByText('Beneficiário não encontrado');
    expect(frames()).toHaveLength(0);
  },
);

test('a person without a card model is offered the contacts, if the operator has some', async () => {
  await openCard('nina');
  await screen.findByText('Carteirinha ainda não disponível');
  expect(screen.queryByText(/token/i)).toBeNull();
  await press('Falar com a Zelumar');
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('ListaContatos'));

  const { dashBoard, ...config } = getConfigurador(store.getState());
  services.set('setup', { body: { ...config, dashBoard: dashBoard?.filter(({ id }) => id !== '8') } });
  store.dispatch(updateConfig());
  await openCard('nina');
  await screen.findByText('Carteirinha ainda não disponível');
  await waitFor(() => expect(screen.queryByText('Falar com a Zelumar')).toBeNull());
});

test.each([
  ['901', 'CartaoRavinel'],
  ['902', 'CarteirinhaVirtual'],
])('a card that has become ready like %s shows at the next return', async (kind, name) => {
  const model = store.getState().cartaoVirtual.data.find(({ modelo }) => modelo === kind);
  await renewPeople((family) =>
    family.map((person) => ({ ...person, cartao: { ...person.cartao, modeloCartao: 'new' } })),
  );
  await openCard('nina');
  await screen.findByText('Carteirinha ainda não disponível');
  services.set('obterModelosCartaoVirtual', { body: [{ ...model, modelo: 'new' }] });
  await act(() => whileAway(async () => {}));
  await waitFor(() => expect(frames()).toHaveLength(2));
  expect(getCurrentRoute()?.name).toBe(name);
});

test.each(['marina', 'dental'] as const)('a page that fails can be loaded again (%s)', async (who) => {
  await services.press('cartao', 'fail');
  await openCard(who);
  await screen.findByText('Não conseguimos abrir a carteirinha');
  expect(screen.queryByRole('switch')).toBeNull();
  await press('Tentar de novo');
  await screen.findByTestId('card-skeleton');
  for (const frame of frames()) await fireEvent(frame, 'load');
  await waitFor(() => expect(screen.queryByTestId('card-skeleton')).toBeNull());
  expect(frames()).toHaveLength(2);
});

test.each(['marina', 'dental'] as const)(
  'a page whose picture never loads is covered only for a moment (%s)',
  async (who) => {
    await openCard(who);
    await screen.findByTestId('card-skeleton');
    await waitFor(() => expect(screen.queryByTestId('card-skeleton')).toBeNull());
  },
);

test("the QR screen's token uses the network's time, or the phone's clock if there is no connection", async () => {
  await services.press('hora', 'shift', { seconds: '86400' });
  await openCard('marina');
  await press('QR Code + Token');
  const log = await logOf(await token());
  const negocio = {
    utilizouNTPServer: true,
    tipoConexao: 'cellular/4g',
    timestamp: expect.closeTo(Date.now() + 86_400_000, -5),
  };
  expect(log).toMatchObject({
    status: 200,
    body: { categoria: 'Cartão Virtual', subcategoria: 'Geração Token', payload: { negocio } },
  });

  connect(false);
  await screen.findByText('Token gerado sem conexão');
  connect(true);
  await waitFor(() => expect(screen.queryByText('Token gerado sem conexão')).toBeNull());
});

test("without the operator's colours for it the QR screen has the main one behind its white texts", async () => {
  services.set('funcionalidade', { rewrite: without(/^corFundo/) });
  await openCard('marina');
  await press('QR Code + Token');
  expect(await token()).toHaveStyle({ color: '#FFFFFF' });
  const pages = screen.container.queryAll(({ type }) => type === 'RCTScrollView');
  const grounds = pages.map(({ props }) => StyleSheet.flatten(props.style)?.backgroundColor);
  expect(grounds).toContain('#0B7A75');
});

test('a person without a seed sees an error instead of a token', async () => {
  const report = jest.spyOn(console, 'error').mockImplementation();
  await openCard('caio');
  await press('QR Code + Token');
  await screen.findByText(mensagensPadrao.mensagemErroApi);
  expect(screen.getByLabelText('QR Code do cartão')).toBeTruthy();
  expect(screen.queryByText('Token gerado sem conexão')).toBeNull();
  report.mockRestore();
});

test("the standard card lists its own contract's waiting periods", async () => {
  await openCard('dental');
  await press('Carências');
  await screen.findByText('Exames de urgência');
});

test("the standard card's token is made from its contract's latest seed; the seed is neither stored nor logged", async () => {
  const config = store.getState().configFuncionalidade3?.data;
  const parametros = { ...config?.parametros, tokenAlgoritmo: 'SHA256' };
  services.set('funcionalidade', { body: { ...config, parametros } });
  const latest = getBeneficiarios(store.getState()) ?? [];
  await renewPeople((family) =>
    family.map((person) => ({ ...person, cartao: { ...person.cartao, seed: 'ANTERIOR' } })),
  );
  await openCard('dental');
  await fireEvent.press(await token());
  await screen.findByText('COPIAR TOKEN');
  await renewPeople(() => latest);
  const log = await logOf(await token());
  expect(log?.status).toBe(200);

  const secret = latest.find(({ dadosDoPlano }) => dadosDoPlano?.matricula === people.dental)?.cartao?.seed;
  const body = JSON.stringify(log?.body);
  const epoch = Number(/"timestamp":(\d+)/.exec(body)?.[1]);
  const recipe = { secret: secret ?? '', algoritmo: 'SHA256', periodo: 60, digitos: 6, enconding: 'hex', epoch };
  expect(body).toContain(`"token":"${generateToken(recipe)}"`);
  expect(log?.body).not.toHaveProperty('categoria');
  expect(JSON.stringify(log?.body) + storedTexts()).not.toContain('SEMENTE');
});

test('on the standard card and its token screen, each return to the application makes a new token', async () => {
  const made = () => services.received('registraLog').filter(({ body }) => /Geração Token/.test(JSON.stringify(body)));
  const twoMoreThan = (before: number) => waitFor(() => expect(made().length).toBeGreaterThanOrEqual(before + 2));
  const earlier = made().length;
  await openCard('dental');
  await fireEvent.press(await token());
  await screen.findByText('COPIAR TOKEN');
  await twoMoreThan(earlier);
  const shown = made().length;
  await act(() => whileAway(async () => {}));
  await twoMoreThan(shown);
});
