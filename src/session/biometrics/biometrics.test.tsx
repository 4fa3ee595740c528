import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { restoreSession as lock, drawApplication as open, press, startOperator } from '../../app/testing';
import { closeAlert } from '../../core/alert';
import { setEsquemaCorSuccess } from '../../core/colourScheme/slice';
import { getConfigurador, updateConfigSuccess } from '../../core/config';
import {
  getUser,
  hasValidUser,
  isSessionLocked,
  setLoginSuccess,
  setLogout,
  setLogoutSuccess,
} from '../../core/member/slice';
import { getCurrentRoute, getRootState, navigateByName, navigationRef } from '../../core/navigation/service';
import { store } from '../../core/store';
import { openDialogs } from '../../platform/browser/dialog';
import { pressOption } from '../../platform/browser/pressOption';
import { build } from '../../platform/build';
import { testScheme } from '../../ui/testing';
import { setNewUser } from '../magicLink/slice';
import { activeBiometric, callBiometricPrompt, disableBiometria, doLoginBiometric } from './operations';
import { clearBiometria, getUtilizaBiometria, setDesativarBiometria } from './slice';
import { EnumSetupBiometria } from './types';

let services: Services;
const state = () => store.getState();
const isOn = () => getUtilizaBiometria(state()) === EnumSetupBiometria.ATIVO;
const openRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const pressAndAnswer = async (label: string, ...options: string[]) => {
  await press(label);
  for (const option of options) await act(() => pressOption(option));
};
/** What the member sees: the alert and the open screen. */
const shows = (message: string, route: string) =>
  waitFor(() => expect([state().alert.message, getCurrentRoute()?.name]).toEqual([message, route]));
const logIn = () => store.dispatch(setLoginSuccess(services.signIn('marina')));
let earlierCalls = new Set<unknown>();
/** This test's calls of a route. */
const calls = (route: string) => services.received(route).filter((call) => !earlierCalls.has(call));
const tokenEntry = () => `keychain:${build.bundleId}.biometria`;

async function switchOn() {
  logIn();
  const activation = activeBiometric({ chaveUnica: '4101-0001', nome: 'Marina Corvalhes Tourivo' });
  await pressOption('Reconhecer');
  expect(await activation).toEqual({ data: { ok: true }, error: null });
}

beforeAll(async () => {
  services = await startOperator();
  store.dispatch(setEsquemaCorSuccess(testScheme));
});
afterAll(() => services.close());

beforeEach(async () => {
  services.reset();
  build.platformName = 'android';
  openDialogs.length = 0;
  store.dispatch(setLogoutSuccess());
  store.dispatch(closeAlert());
  await disableBiometria({ callAPI: false });
  earlierCalls = new Set(services.received());
});

test("an invited member switches biometrics on, and can't go back to the invitation", async () => {
  store.dispatch(clearBiometria());
  logIn();
  await open();
  await pressAndAnswer('Ativar biometria', 'Cancelar');
  await shows('', 'ConviteAtiverBiometria');

  await press('Ativar biometria', 2);
  expect(openDialogs).toHaveLength(1);
  await act(() => pressOption('Reconhecer'));
  await waitFor(() => expect(openRoutes()).toEqual(['SucessoAtivarBiometria']));
  expect([calls('gerarTokenBiometria').length, isOn()]).toEqual([1, true]);
  await press('Continuar');
  await press('Agora não');
  await waitFor(() => expect(openRoutes()).toEqual(['TabInicial']));
});

test('an invitation can be declined even if the operator has left out its texts', async () => {
  const config = getConfigurador(state());
  const configuracaoAcesso = { login: { parametros: { utilizaBiometria: true } } };
  store.dispatch(updateConfigSuccess({ ...config, configuracaoAcesso }));
  store.dispatch(clearBiometria());
  logIn();
  await open();
  await shows('', 'ConviteAtiverBiometria');
  await press('Agora não');
  await shows('', 'AtivarNotificacao');
  store.dispatch(updateConfigSuccess(config));
});

const GENERAL_FAILURE = 'Erro ao acessar a aplicação com biometria, tente novamente';
const INVALID_REGISTRATION = 'A biometria deste aparelho mudou. Entre com sua senha e ative a biometria de novo.';
const ACCESS = 'Acessar meus dados';

test.each([
  ['Cancelar', ''],
  ['Errar vezes demais', ''],
  ['Sem biometria neste aparelho', GENERAL_FAILURE],
])('"%s" leaves the application locked, and the next press asks again', async (option, message) => {
  await switchOn();
  lock();
  await open();
  await pressAndAnswer(ACCESS, option);
  await shows(message, 'BiometricValidation');
  await pressAndAnswer(ACCESS, 'Reconhecer');
  await waitFor(() => expect(openRoutes()).toEqual(['TabInicial']));
  expect(calls('validarTokenBiometria')).toEqual([]);
});

test('the lock covers every screen, even if the biometrics setting is lost; unlocking restores it', async () => {
  await switchOn();
  lock();
  store.dispatch(clearBiometria());
  await open();
  for (const route of ['TabInicial', 'CarteirinhaVirtual', 'TemplatePesquisaStack', 'CameraScreen']) {
    await act(() => navigateByName(route));
    expect(screen.getByRole('button', { name: ACCESS })).toBeVisible();
  }
  await act(() => void store.dispatch(setDesativarBiometria()));
  await pressAndAnswer(ACCESS, 'Reconhecer');
  await waitFor(() => expect(openRoutes()).toEqual(['TabInicial']));
  expect([isOn(), state().biometria.data.ultimoLogin?.chaveUnica]).toEqual([true, '4101-0001']);
});

test.each([
  ['android', () => localStorage.removeItem('biometrics:BIO_KEY')],
  ['ios', () => localStorage.removeItem(tokenEntry())],
] as const)('on %s, a lock whose key is lost stays closed until the session has ended', async (platformName, lose) => {
  await switchOn();
  lock();
  lose();
  build.platformName = platformName;
  await open();
  await press(ACCESS);
  await shows(INVALID_REGISTRATION, 'Logout');
  expect([hasValidUser(state()), isSessionLocked(state())]).toEqual([true, true]);
  await waitFor(() => expect(hasValidUser(state())).toBe(false));
  expect(isOn()).toBe(false);
  await shows(INVALID_REGISTRATION, 'BoasVindas');
});

test('a visitor logs in by biometrics, even if the keychain could not store the last token', async () => {
  await switchOn();
  store.dispatch(setLogoutSuccess());
  await open();
  const refusal = jest.spyOn(localStorage, 'setItem').mockImplementation((entry) => {
    if (entry === tokenEntry()) throw new Error('QuotaExceededError');
  });
  await pressAndAnswer(ACCESS, 'Reconhecer', 'Reconhecer');
  await shows(GENERAL_FAILURE, 'BiometricValidation');
  refusal.mockRestore();

  await pressAndAnswer(ACCESS, 'Reconhecer', 'Reconhecer');
  await waitFor(() => expect(hasValidUser(state())).toBe(true));
  await shows(GENERAL_FAILURE, 'AtivarNotificacao');
});

test('each login by biometrics stores the token for the next login', async () => {
  await switchOn();
  for (let login = 1; login <= 2; login++) {
    store.dispatch(setLogoutSuccess());
    const attempt = doLoginBiometric();
    await pressOption('Reconhecer');
    await pressOption('Reconhecer');
    expect((await attempt).error).toBeNull();
    await waitFor(() => expect(hasValidUser(state())).toBe(true));
  }
});

test('a late login by biometrics does not replace a member who has logged in by a link meanwhile', async () => {
  await switchOn();
  store.dispatch(setLogoutSuccess());
  services.set('validarTokenBiometria', { delay: 300 });
  const attempt = doLoginBiometric();
  await pressOption('Reconhecer');
  await pressOption('Reconhecer');
  store.dispatch(setNewUser({ usuarioPreCarregado: services.signIn('ivo'), skipAceiteTermo: true }));
  expect((await attempt).error).toBeNull();
  await waitFor(() => expect(state().magicLink.isLoading).toBe(false));
  expect([getUser(state()).usuarioLogado?.login, isOn()]).toEqual(['ivo', false]);
});

test('biometrics that is being switched on ends with its session', async () => {
  logIn();
  const activation = activeBiometric({ chaveUnica: '4101-0001' });
  const { setItem } = localStorage;
  // Android asks for the finger again before it stores the token. Meanwhile a link logs in another member.
  const storing = jest.spyOn(localStorage, 'setItem').mockImplementation((entry, text) => {
    if (entry === tokenEntry()) store.dispatch(setLoginSuccess(services.signIn('ivo')));
    setItem.call(localStorage, entry, text);
  });
  await pressOption('Reconhecer');
  expect((await activation).data).toBeNull();
  storing.mockRestore();
  expect([isOn(), isSessionLocked(state()), localStorage.getItem(tokenEntry())]).toEqual([false, false, null]);
});

test('after a lost connection biometrics stays on, and the member can log in by password', async () => {
  await switchOn();
  store.dispatch(setLogoutSuccess());
  services.set('validarTokenBiometria', 'lost');
  await open();
  await pressAndAnswer(ACCESS, 'Reconhecer', 'Reconhecer');
  await shows(GENERAL_FAILURE, 'BiometricValidation');
  await press('Novo acesso');
  await shows(GENERAL_FAILURE, 'BoasVindas');
  expect(isOn()).toBe(true);
});

test('if the server refuses the token, biometrics is switched off', async () => {
  await switchOn();
  store.dispatch(setLogoutSuccess());
  services.set('validarTokenBiometria', { status: 403, body: { critical: [{ code: 'ERR_INVALID_TOKEN' }] } });
  await open();
  await pressAndAnswer(ACCESS, 'Reconhecer', 'Reconhecer');
  await shows(INVALID_REGISTRATION, 'BoasVindas');
  expect(isOn()).toBe(false);
});

test('if the sensor fails, the member can log in by password, and then needs no unlocking', async () => {
  await switchOn();
  lock();
  await open();
  await press('Novo acesso');
  const [stay, leave] = state().alert.buttons;
  expect([stay?.text, leave?.text, hasValidUser(state())]).toEqual(['AINDA NÃO', 'CONFIRMAR', true]);
  await act(() => leave?.onPress?.());
  // The visitors' tabs open as soon as the logout has ended.
  await press('Conhecer como visitante');
  await waitFor(() => expect(getRootState()?.routes.at(-1)?.name).toBe('TabInicialVisitante'));
  await act(() => navigationRef.goBack());
  expect([isOn(), getCurrentRoute()?.name]).toEqual([true, 'BoasVindas']);
  await act(() => void logIn());
  await waitFor(() => expect(openRoutes()).toEqual(['AtivarNotificacao']));
});

test('typed answers stay while the member reads the terms during an earlier logout', async () => {
  await switchOn();
  lock();
  await open();
  await press('Novo acesso');
  await act(() => state().alert.buttons?.[1]?.onPress?.());
  await press('Entrar');
  await fireEvent.changeText(await screen.findByLabelText(/^Carteirinha/), '41010000187');
  await fireEvent.press(screen.getByText('Termos de uso'));
  expect([getCurrentRoute()?.name, hasValidUser(state())]).toEqual(['TermosUso', true]);
  await waitFor(() => expect(hasValidUser(state())).toBe(false));
  expect(screen.getByLabelText(/^Carteirinha/)).toHaveProp('value', '41010000187');
});

test('switching biometrics off needs the token first, but no successful answer from the server', async () => {
  await switchOn();
  const refused = callBiometricPrompt();
  await pressOption('Cancelar');
  expect([(await refused).data, isSessionLocked(state())]).toEqual([null, false]);
  const cancelled = disableBiometria();
  await pressOption('Cancelar');
  expect([(await cancelled).error, isOn()]).toEqual([expect.objectContaining({ errorCode: 'USER_CANCELED' }), true]);

  services.set('invalidaTokenBiometria', 'down');
  const { removeItem } = localStorage;
  const storedSettings: unknown[] = [];
  const removal = jest.spyOn(localStorage, 'removeItem').mockImplementation((entry) => {
    storedSettings.push(JSON.parse(localStorage.getItem('root/biometria') ?? '').data.utilizaBiometria);
    removeItem.call(localStorage, entry);
  });
  const ended = disableBiometria();
  await pressOption('Reconhecer');
  expect([await ended, isOn(), localStorage.getItem(tokenEntry())]).toEqual([{ data: true, error: null }, false, null]);
  removal.mockRestore();
  expect(calls('invalidaTokenBiometria')).toHaveLength(1);
  // Stored before the keys are removed. Otherwise, if the application closed in between, nothing could unlock it.
  expect(new Set(storedSettings)).toEqual(new Set([EnumSetupBiometria.RECUSADO]));
});

test('a logout removes the biometric token even if the biometrics setting was lost', async () => {
  await switchOn();
  store.dispatch(setDesativarBiometria());
  store.dispatch(setLogout({ motivo: 'Logout Manual.' }));
  await waitFor(() => expect(hasValidUser(state())).toBe(false));
  expect(localStorage.getItem(tokenEntry())).toBeNull();
});
