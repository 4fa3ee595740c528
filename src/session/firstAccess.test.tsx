import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Received, Services } from '../../services/index';
import { drawApplication, goBack, press, startOperator } from '../app/testing';
import { closeAlert } from '../core/alert';
import { getConfigurador, updateConfigSuccess } from '../core/config';
import { hasValidUser, setLogoutSuccess } from '../core/member/slice';
import { getCurrentRoute, navigate } from '../core/navigation/service';
import { store } from '../core/store';
import { getConviteUsoBiometria } from './biometrics/slice';

/** Terms that only the first access asks for. */
const idTermosUso = '1202';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
afterAll(() => services.close());

function nameTerms(terms: { primeiroAcesso: string; login?: string }) {
  const config = structuredClone(getConfigurador(store.getState()));
  for (const [screen, idTermosUso] of Object.entries(terms))
    Object.assign(config.configuracaoAcesso?.[screen]?.parametros ?? {}, { idTermosUso });
  store.dispatch(updateConfigSuccess(config));
}

const fill = (label: RegExp, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const sendButton = () => screen.getByRole('button', { name: 'Criar minha senha' });
const negocio = ({ body }: Received) => (body as { negocio: object }).negocio;

async function fillRest() {
  await fill(/^Data de nascimento/, '05/10/1995');
  await fill(/^Celular/, '11987654321');
  await fill(/^E-mail/, 'otavio@correio.example');
  await fill(/^Nova senha/, 'otavio12345');
  await fill(/^Repita/, 'otavio12345');
}

test('a first access logs in once, and accepts the same terms that its link opens', async () => {
  nameTerms({ primeiroAcesso: idTermosUso });
  await drawApplication();
  await act(() => navigate('PrimeiroAcesso'));
  await screen.findByLabelText(/^CPF/);
  expect(sendButton()).toBeDisabled();
  await fireEvent.press(screen.getByRole('checkbox'));

  await fireEvent.press(sendButton());
  expect(getConviteUsoBiometria(store.getState())).toBe(false);
  expect(services.received('acesso/primeiroAcesso')).toEqual([]);

  await fill(/^CPF/, '41010001159');
  await fireEvent.press(screen.getByText('termos de uso'));
  await waitFor(() =>
    expect(services.received('termosUsoUltimoValido').map(negocio)).toEqual([{ id_termo_uso_plat: idTermosUso }]),
  );
  await goBack();
  expect(getCurrentRoute()?.name).toBe('PrimeiroAcesso');
  expect(screen.getByLabelText(/^CPF/)).toHaveProp('value', '410.100.011-59');

  await fillRest();
  await press('Criar minha senha', 2);
  await waitFor(() => expect(hasValidUser(store.getState())).toBe(true));
  expect(services.received('acesso/primeiroAcesso')).toHaveLength(1);
  expect(services.received('termosUsoConfirmarAceite').map(negocio)).toMatchObject([
    { id_termo_uso_plat: idTermosUso, aceito: true },
  ]);
});

test.each([
  ['brings nobody in', 'acesso/primeiroAcesso', { body: {} }, /^Sua senha pode ter sido criada/],
  ['gets no answer', 'acesso/primeiroAcesso', 'lost', /^Não recebemos a resposta\. Sua senha pode ter sido criada/],
  [
    "can't record the terms",
    'termosUsoConfirmarAceite',
    { status: 400, body: { message: 'Termos indisponíveis.' } },
    /^Termos indisponíveis\.\s+Sua senha pode ter sido criada/,
  ],
] as const)('a first access that %s leads to the login', async (_, name, answer, message) => {
  store.dispatch(setLogoutSuccess());
  services.set('acesso/primeiroAcesso', { body: { data: services.signIn('marina') } });
  services.set(name, answer, 1);
  await drawApplication();
  for (const name of ['Login', 'PrimeiroAcesso'] as const) await act(() => navigate(name));
  await screen.findByLabelText(/^CPF/);
  await fireEvent.press(screen.getByRole('checkbox'));
  await fill(/^CPF/, '41010001159');
  await fillRest();
  await press('Criar minha senha');
  await waitFor(() => expect(store.getState().alert.message).toMatch(message));
  await act(() => store.getState().alert.buttons.at(-1)?.onPress?.());
  store.dispatch(closeAlert());
  expect(getCurrentRoute()?.name).toBe('Login');
});

test.each([
  ["the login's", '1201', [{ id_termo_uso_plat: '1201', aceito: true }]],
  ['none', '', []],
])('without terms of its own, the first access records %s', async (_, login, recorded) => {
  store.dispatch(setLogoutSuccess());
  nameTerms({ primeiroAcesso: '', login });
  const before = services.received('termosUsoConfirmarAceite').length;
  services.set('acesso/primeiroAcesso', { body: { data: services.signIn('marina') } });
  await drawApplication();
  await act(() => navigate('PrimeiroAcesso'));
  await screen.findByLabelText(/^CPF/);
  await fireEvent.press(screen.getByRole('checkbox'));
  await fill(/^CPF/, '41010001159');
  await fillRest();
  await press('Criar minha senha');
  await waitFor(() => expect(hasValidUser(store.getState())).toBe(true));
  expect(services.received('termosUsoConfirmarAceite').slice(before).map(negocio)).toMatchObject(recorded);
});
