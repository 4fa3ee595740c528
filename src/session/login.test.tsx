import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Services } from '../../services/index';
import { drawApplication, goBack, press, startOperator } from '../app/testing';
import { closeAlert } from '../core/alert';
import { getConfigurador, hasConfigGeral, updateConfigSuccess } from '../core/config';
import { renderizadorFuncionalidade } from '../core/functionalities/open';
import { hasValidUser, setLogin } from '../core/member/slice';
import { getCurrentRoute, navigate } from '../core/navigation/service';
import { updateNetInfo } from '../core/network/slice';
import { store } from '../core/store';
import { setAtivarBiometria } from './biometrics/slice';

const state = () => store.getState();
const isLogged = () => hasValidUser(state());

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
afterAll(() => services.close());

beforeEach(async () => {
  services.reset();
  store.dispatch(closeAlert());
  await drawApplication();
});

const connect = (isConnected: boolean) => act(() => store.dispatch(updateNetInfo({ isConnected, type: 'wifi' })));
const card = () => screen.getByLabelText(/^Carteirinha/);
const send = () => screen.getByRole('button', { name: 'Entrar' });
const type = async (login: string, senha: string) => {
  await fireEvent.changeText(card(), login);
  await fireEvent.changeText(screen.getByLabelText(/^Senha/), senha);
};

test('the welcome screen leads to the login even if the operator has left out the texts of both', async () => {
  const config = getConfigurador(state());
  const { login } = config.configuracaoAcesso ?? {};
  const parametros = { ...login?.parametros, textos: undefined };
  const configuracaoAcesso = { boasVindas: { ativo: true }, login: { ...login, parametros } };
  await act(() => store.dispatch(updateConfigSuccess({ ...config, configuracaoAcesso })));
  await press('Entrar');
  expect(getCurrentRoute()?.name).toBe('Login');
  await screen.findByLabelText(/^Carteirinha/);
  expect(send()).toBeDisabled();
  await act(() => store.dispatch(updateConfigSuccess(config)));
});

test('without a connection the login shows an error with a retry', async () => {
  await connect(false);
  await act(() => navigate('Login'));
  expect(await screen.findByText('Sem internet')).toBeVisible();
  await connect(true);
  await fireEvent.press(screen.getByRole('button', { name: 'TENTAR NOVAMENTE' }));
  expect(await screen.findByLabelText(/^Carteirinha/)).toBeVisible();
});

test('after refused attempts a member logs in with a single call, and logs out again', async () => {
  store.dispatch(setAtivarBiometria({ nome: 'Marina' }));
  await act(() => navigate('Login'));
  await screen.findByLabelText(/^Carteirinha/);
  expect(send()).toBeDisabled();
  await fireEvent.press(screen.getByText('Termos de uso'));
  await waitFor(() => expect(getCurrentRoute()).toMatchObject({ name: 'TermosUso', params: { idTermosUso: '1201' } }));
  await goBack();
  expect(screen.getByRole('checkbox')).not.toBeChecked();
  await fireEvent.press(screen.getByRole('checkbox'));

  await fireEvent.press(send());
  expect(services.received('acesso/login')).toEqual([]);
  expect(state().biometria.data.utilizaBiometria).toBe(2);

  await type('41010000187', 'errada123');
  await fireEvent.press(send());
  await waitFor(() => expect(state().alert).toMatchObject({ visible: true, title: 'Atenção' }));
  expect(card()).toHaveProp('value', '41010000187');
  expect(screen.getByRole('checkbox')).toBeChecked();
  expect(state().biometria.data.utilizaBiometria).toBe(1);

  await type('41010000187', 'mar12345');
  await press('Entrar', 2);
  await waitFor(() => expect(isLogged()).toBe(true));
  expect(services.received('acesso/login')).toHaveLength(2);
  await waitFor(() => expect(getCurrentRoute()?.name).not.toBe('Login'));

  await act(() => navigate('TermosUso'));
  await act(() => navigate('Logout'));
  expect(screen.getByText('Até logo! Estamos encerrando seu acesso.')).toBeVisible();
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('BoasVindas'));
  expect(screen.queryByLabelText('Voltar')).toBeNull();
  expect(isLogged()).toBe(false);
  expect(services.received('acesso/logout')).toHaveLength(1);

  await act(() => navigate('Login'));
  expect(await screen.findByLabelText(/^Carteirinha/)).toHaveProp('value', '');
});

test('a login in a second tab shows what was typed in the first one', async () => {
  await act(() => navigate('TabInicialVisitante'));
  await fireEvent.press(await screen.findByText('Avisos'));
  await screen.findByLabelText(/^Carteirinha/);
  await type('41010000187', 'mar');
  await act(() => void renderizadorFuncionalidade('14'));
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('Login'));
  expect(await screen.findByLabelText(/^Carteirinha/)).toHaveProp('value', '41010000187');
  await goBack();
  expect(getCurrentRoute()?.name).toBe('AvisosLoginObrigatorio');
  expect(card()).toHaveProp('value', '41010000187');
});

test("leaving the sandbox removes the member's data from the device, without a call to a server", async () => {
  const usuarioPreCarregado = services.signIn('marina');
  store.dispatch(setLogin({ usuarioPreCarregado, skipAceiteTermo: true }));
  await waitFor(() => expect(isLogged()).toBe(true));
  store.dispatch(setAtivarBiometria({ nome: 'Marina' }));
  const before = [services.received('acesso/logout').length, services.received('registraLogAnon').length];

  await act(() => navigate('Logout', { sairSandbox: true }));
  await waitFor(() => expect(isLogged()).toBe(false));
  expect(hasConfigGeral(state())).toBe(false);
  expect(state().biometria.data).toMatchObject({ utilizaBiometria: 3, ultimoLogin: null });
  expect([services.received('acesso/logout').length, services.received('registraLogAnon').length]).toEqual(before);
});
