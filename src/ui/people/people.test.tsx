import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setConfigSuccess } from '../../core/config/slice';
import { clearConfigFuncionalidade } from '../../core/functionalityConfig/slice';
import { configFuncionalidadeSaga } from '../../core/functionalityConfig/worker';
import { markStale } from '../../core/hooks/stale';
import { composeTestStore, startTestServer } from '../../core/http/testing';
import { setLoginSuccess, setReloginSuccess } from '../../core/member/slice';
import { store } from '../../core/store';
import { draw } from '../testing';
import { BeneficiarioAcessoFuncionalidade, findOwnRecord, type GrupoFamiliar } from '.';

const contratos = [
  { numeroContrato: '10', descricaoContrato: 'Plano Sol' },
  { numeroContrato: '11', descricaoContrato: 'Plano Lua' },
];
const beneficiarios = ['Ana', 'Bia'].map((nome) => ({
  chaveUnica: nome,
  dadosPessoais: { nome },
  dadosDoContrato: { numeroContrato: '10' },
}));

type Answer = { status?: number; body?: unknown };

let server: Awaited<ReturnType<typeof startTestServer>>;
let grupo: Answer | Promise<Answer>;
let configuracao: () => Answer | Promise<Answer>;
const answerConfig = (perfilUsuario?: string) => ({
  body: { idFuncionalidade: '14', parametros: { dashboard: { perfilUsuario } } },
});

beforeAll(async () => {
  server = await startTestServer();
  await composeTestStore(configFuncionalidadeSaga);
  const rotas = { grupoFamiliar: { rota: `${server.url}/grupo`, metodo: 'POST' } };
  store.dispatch(setConfigSuccess({ aplicacao: { rotas } }));
  store.dispatch(setLoginSuccess({ token: 't', usuarioLogado: {}, contratos, beneficiarios }));
});

afterAll(() => server.close());

beforeEach(() => {
  store.dispatch(clearConfigFuncionalidade('14'));
  server.received.length = 0;
  grupo = { status: 500 };
  configuracao = () => answerConfig();
  server.answer = ({ path }) => (path === '/grupo' ? grupo : configuracao());
});

const callback = jest.fn();
const drawPicker = () => draw(<BeneficiarioAcessoFuncionalidade idFuncionalidade="14" callback={callback} />);

test('offers the people from the server, or shows that there are none', async () => {
  grupo = { body: { data: { contratos: [{ numeroContrato: '10', beneficiarios: [{ chaveUnica: 'Bia' }] }] } } };
  await drawPicker();
  await fireEvent.press(await screen.findByText('Bia'));
  expect(callback.mock.lastCall?.[0]).toMatchObject({ id: 'Bia-10', numeroContrato: '10' });
  expect(screen.queryByText('Ana')).toBeNull();
  expect(screen.getByText('Não há beneficiários com acesso aos dados')).toBeTruthy();
  expect(server.received.find(({ path }) => path === '/grupo')?.body).toMatchObject({
    negocio: { idFuncionalidade: '14' },
  });

  grupo = { body: { status: false } };
  await act(() => markStale());
  await screen.findByText('Atualizando...');
  expect(screen.getByText('Bia')).toBeTruthy();
});

test('a child that only a renewed login knows joins the open list', async () => {
  const chaveUnica = 'Lia';
  const family = ['Bia', chaveUnica].map((key) => ({ chaveUnica: key }));
  grupo = { body: { data: { contratos: [{ numeroContrato: '10', beneficiarios: family }] } } };
  await drawPicker();
  await screen.findByText('Bia');
  expect(screen.queryByText('Lia')).toBeNull();
  const child = { ...beneficiarios[0], chaveUnica, dadosPessoais: { nome: 'Lia' } };
  const login = { usuarioLogado: {}, contratos, beneficiarios: [...beneficiarios, child] };
  await act(() => void store.dispatch(setReloginSuccess(login)));
  expect(screen.getByText('Lia')).toBeTruthy();
});

test('offers contracts for other profiles, even if the configuration arrives last', async () => {
  let answer = (_: Answer) => {};
  configuracao = () =>
    new Promise((resolve) => {
      answer = resolve;
    });
  await drawPicker();
  await waitFor(() => expect(server.received).toHaveLength(2));
  expect(screen.getByRole('progressbar')).toBeTruthy();
  answer(answerConfig('cooperado'));
  await fireEvent.press(await screen.findByText('Plano Lua'));
  expect(callback.mock.lastCall?.[0]).toMatchObject({ nome: 'Plano Lua', numeroContrato: '11' });
});

test('a failed configuration has a retry; without people from the server, those of the login show', async () => {
  configuracao = () => ({ status: 503, body: { message: 'Em manutenção' } });
  await drawPicker();
  const retry = await screen.findByText('TENTAR NOVAMENTE');
  configuracao = () => answerConfig();
  await fireEvent.press(retry);
  expect(screen.getByRole('progressbar')).toBeTruthy();
  expect(await screen.findByText('Ana')).toBeTruthy();
});

test('the people of the login also show if the first load takes so long that it is renewed, and that fails', async () => {
  const late = Promise.withResolvers<Answer>();
  grupo = late.promise;
  await drawPicker();
  await waitFor(() => expect(server.received).toHaveLength(2));
  grupo = { status: 500 };
  await act(() => markStale());
  expect(await screen.findByText('Ana')).toBeTruthy();
  late.resolve({ status: 500 });
});

test.each([
  ["the patient's contract", '12', ['11'], '12'],
  ['the contract that covers the functionality', '10', ['11', '12'], '11'],
  ['the first contract, if nothing is known', undefined, [], '13'],
])('a member with several contracts acts under %s', (_, patient, covered, expected) => {
  const own = ['13', '12', '11'].map((numeroContrato) => ({ chaveUnica: 'Ana', dadosDoContrato: { numeroContrato } }));
  const login = {
    token: 't',
    usuarioLogado: { chaveUnica: 'Ana' },
    beneficiarios: [...beneficiarios.slice(1), ...own],
  };
  store.dispatch(setLoginSuccess(login));
  const row = { id: '', chaveUnica: 'Ana', cor: '', foto: '' };
  const grupo: GrupoFamiliar = [
    { contrato: '13', data: [] },
    ...covered.map((contrato) => ({ contrato, data: [row] })),
  ];
  expect(findOwnRecord(store.getState(), grupo, patient)?.dadosDoContrato?.numeroContrato).toBe(expected);
});
