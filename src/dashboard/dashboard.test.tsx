import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { Received, Services } from '../../services/index';
import { Routes } from '../app/tabs';
import { startOperator } from '../app/testing';
import { closeAlert, showAlert } from '../core/alert';
import { getConfigurador, updateConfig } from '../core/config';
import { hasValidUser, setLoginSuccess, setLogoutSuccess } from '../core/member/slice';
import { mainRootRef, setCallRootInFront } from '../core/navigation/roots';
import { getCurrentRoute } from '../core/navigation/service';
import { store } from '../core/store';
import { Alert } from '../ui/overlays';
import { draw } from '../ui/testing';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
beforeEach(() => {
  services.reset();
  store.dispatch(closeAlert());
  store.dispatch(setLogoutSuccess());
});
afterAll(() => services.close());

const frame = { x: 0, y: 0, width: 400, height: 860 };
const insets = { top: 0, right: 0, bottom: 0, left: 0 };

async function openServices() {
  await draw(
    <SafeAreaProvider initialMetrics={{ frame, insets }}>
      <NavigationContainer ref={mainRootRef}>
        <Routes />
      </NavigationContainer>
      <Alert />
    </SafeAreaProvider>,
  );
  await fireEvent.press(await screen.findByText('Serviços'));
  await screen.findByText('Financeiro');
}

test('a visitor can open a group; a functionality that needs a session opens the login', async () => {
  await openServices();
  // The operator hides it from visitors.
  expect(screen.queryByText('Área do cooperado')).toBeNull();
  await fireEvent.press(screen.getByText('Financeiro'));
  expect(getCurrentRoute()).toMatchObject({ name: 'GrupoDeFuncionalidade', params: { idFuncionalidade: '200' } });
  await fireEvent.press(await screen.findByText('Boletos'));
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('Login'));
});

test('when the banners fail, the cards still show, and a tap on the message reloads the banners', async () => {
  services.set('banners', 'down');
  await openServices();
  const failure = await screen.findByText(/Toque para recarregar/);
  services.reset();
  await fireEvent.press(failure);
  expect((await screen.findAllByLabelText('Banner')).length).toBeGreaterThan(0);
  expect(screen.queryByText(/Toque para recarregar/)).toBeNull();
});

test('a banner opens its record; an operator can switch all banners off', async () => {
  const banner = { id: 1, url_imagem: '', tipo_direcionamento: 1, id_funcionalidade: 18, id_registro: '1822' };
  services.set('banners', { body: { data: [banner] } });
  await openServices();
  await fireEvent.press(await screen.findByLabelText('Banner'));
  expect(getCurrentRoute()).toMatchObject({ name: 'Detalhe_18', params: { idRegistro: '1822' } });

  await openServices();
  await screen.findByLabelText('Banner');
  const { aplicacao, ...config } = getConfigurador(store.getState());
  services.set('setup', { body: { ...config, aplicacao: { ...aplicacao, exibeBanners: false } } });
  store.dispatch(updateConfig());
  await waitFor(() => expect(screen.queryByLabelText('Banner')).toBeNull());
});

const negocio = ({ body }: Received) => (body as { negocio: object }).negocio;

test.each([
  ['refuses', 'NÃO ACEITO', false],
  ['accepts', 'LI E ACEITO OS TERMOS', true],
])('a member who %s new terms of use', async (_, button, aceito) => {
  store.dispatch(setLoginSuccess(services.signIn('marina')));
  store.dispatch(showAlert({ title: 'Outro aviso' }));
  await openServices();
  await waitFor(() => expect(store.getState().termosUso.aceiteUltimoTermo).toBe('NAO_ACEITO'));
  expect(screen.getByText('Outro aviso')).toBeVisible();
  await fireEvent.press(screen.getByText('Entendi'));
  await fireEvent.press(await screen.findByText('Ler termos de uso'));
  await screen.findByText(button);
  await act(() => setCallRootInFront(true));
  await waitFor(() => expect(screen.queryByText(button)).toBeNull());
  await act(() => setCallRootInFront(false));
  await fireEvent.press(await screen.findByText(button));
  await waitFor(() => expect(screen.queryByText(button)).toBeNull());
  expect(services.received('termosUsoConfirmarAceite').map(negocio).at(-1)).toMatchObject({ aceito });
  expect(screen.queryByText('Ler termos de uso')).toBeNull();
  await waitFor(() => expect(hasValidUser(store.getState())).toBe(aceito));
});

const ACCEPT = 'LI E ACEITO OS TERMOS';

test('terms that have changed while the member read them come back with the new text', async () => {
  store.dispatch(setLoginSuccess(services.signIn('teo')));
  await openServices();
  for (const [choice, acceptedBefore] of [
    ['NÃO ACEITO', true],
    [ACCEPT, false],
  ] as const) {
    await fireEvent.press(await screen.findByText('Ler termos de uso'));
    const button = await screen.findByText(choice);
    services.set('termosUsoConfirmarAceite', { status: 409, body: { message: 'Os termos mudaram.' } }, 1);
    services.set('termosUsoVerificarAceite', { body: { data: { aceito: acceptedBefore } } });
    await fireEvent.press(button);
    await fireEvent.press(await screen.findByText('Entendi'));
    expect(hasValidUser(store.getState())).toBe(true);
    services.reset();
  }
  const loaded = services.received('termosUsoUltimoValido').length;
  await fireEvent.press(await screen.findByText('Ler termos de uso'));
  await fireEvent.press(await screen.findByText(ACCEPT));
  expect(services.received('termosUsoUltimoValido')).toHaveLength(loaded + 1);
  await waitFor(() => expect(store.getState().termosUso.aceiteUltimoTermo).toBe('ACEITO'));
});

test.each([
  ['termosUsoUltimoValido', 'down', /^Não foi possível/],
  ['termosUsoUltimoValido', 'errorPage', /^Não foi possível/],
  ['termosUsoUltimoValido', { status: 404, body: { message: 'Sem termos.' } }, 'Sem termos.'],
  ['termosUsoConfirmarAceite', 'errorPage', /^Não foi possível/],
  ['termosUsoConfirmarAceite', 'down', 'Não recebemos a resposta. Vamos perguntar de novo mais tarde.'],
] as const)(
  'while "%s" is "%s", the services stay usable; later the member is asked again',
  async (route, mode, told) => {
    store.dispatch(setLoginSuccess(services.signIn('ivo')));
    await openServices();
    services.set(route, mode);
    await fireEvent.press(await screen.findByText('Ler termos de uso'));
    if (route === 'termosUsoConfirmarAceite') await fireEvent.press(await screen.findByText(ACCEPT));
    const ok = await screen.findByText('Entendi');
    expect(store.getState().alert.message).toMatch(told);
    await fireEvent.press(ok);
    await waitFor(() => expect(store.getState().alert.visible).toBe(false));
    for (const text of ['TENTAR NOVAMENTE', ACCEPT]) expect(screen.queryByText(text)).toBeNull();

    store.dispatch(updateConfig());
    await screen.findByText('Ler termos de uso');
  },
);
