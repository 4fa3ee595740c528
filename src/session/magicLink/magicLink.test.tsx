import { configure, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { magicLink } from '../../../services/hints';
import type { Services } from '../../../services/index';
import { App } from '../../app/App';
import { startOperator } from '../../app/testing';
import { closeAlert, show } from '../../core/alert';
import { getUser, setLogout } from '../../core/member/slice';
import { store } from '../../core/store';
import { Alert } from '../../ui/overlays';
import { draw } from '../../ui/testing';
import { getUtilizaBiometria, setAtivarBiometria } from '../biometrics/slice';
import { EnumSetupBiometria } from '../biometrics/types';
import { findCode, readCode } from './link';

// Alerts are in a window above the loading view, which hides everything else.
configure({ defaultIncludeHiddenElements: true });

const codeOf = (content: unknown) => Buffer.from(JSON.stringify(content)).toString('base64');

test.each([
  ['https://saude.example/app/magicLink/abc', 'abc'],
  ['HTTPS://saude.example/APP/magicLink/abc/more?utm=1', 'abc'],
  ['https://saude.example/app/magicLink/abc?utm=1', 'abc'],
  ['https://saude.example/app/magiclink/abc', undefined],
  ['https://saude.example/app/magicLink', undefined],
  ['https://saude.example/app/minhas-consultas/7', undefined],
])('%s has the code %s', (address, code) => expect(findCode(address)).toBe(code));

test.each([
  ['in standard Base64', codeOf({ tokenHash: 'tê', chaveUnica: '7' }), { tokenHash: 'tê', chaveUnica: '7' }],
  ['escaped for an address', encodeURIComponent(codeOf({ tokenHash: 'ab' })), { tokenHash: 'ab' }],
  ['without a token', codeOf({ chaveUnica: '7' }), undefined],
  ['that is damaged', 'zzz', undefined],
])('a code %s', (_, code, link) => expect(readCode(code)).toEqual(link));

describe('a link that is opened while the application runs', () => {
  const state = () => store.getState();
  const member = () => getUser(state()).usuarioLogado?.login;
  const system = new EventTarget();
  const address = (login: string) => magicLink(login, 'zelumar.example').replace('http:', 'https:');
  const open = (detail: string) => system.dispatchEvent(new CustomEvent('link', { detail }));
  const validations = () => services.received('validarMagicLink').length;
  const tap = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

  let services: Services;
  beforeAll(async () => {
    Object.assign(globalThis, {
      addEventListener: system.addEventListener.bind(system),
      removeEventListener: system.removeEventListener.bind(system),
    });
    services = await startOperator();
  });
  afterAll(() => services.close());

  beforeEach(async () => {
    store.dispatch(closeAlert());
    await draw(
      <>
        <App />
        <Alert />
      </>,
    );
    await waitFor(() => expect(screen.queryByText('Carregando...')).toBeNull());
  });

  test('logs a visitor in once, even after several taps, and does nothing if its member is logged in', async () => {
    open('https://zelumar.example/app/magicLink/zzz');
    await screen.findByText('Não foi possível validar o Magic Link acessado.');
    await tap('Entendi');
    services.set('validarMagicLink', 'lost', 1);
    open(address('teo'));
    await screen.findByText('Não recebemos a resposta. Abra o link de novo.');
    await tap('Entendi');
    expect(member()).toBeUndefined();

    open(address('teo'));
    open(address('teo'));
    await screen.findByText(/Verificando Magic Link|Acessando conta/);
    await waitFor(() => expect(member()).toBe('teo'));
    await waitFor(() => expect(screen.queryByText('Acessando conta...')).toBeNull());
    expect(validations()).toBe(2);

    const session = getUser(state());
    open(address('teo'));
    await waitFor(() => expect(validations()).toBe(3));
    expect(screen.queryByText(/Magic Link/)).toBeNull();
    expect(getUser(state())).toBe(session);
  });

  test('asks before it changes to another member, and again if another alert replaces the question', async () => {
    store.dispatch(setAtivarBiometria({ nome: 'Téo' }));
    open(address('ivo'));
    await screen.findByText('Entrar em outra conta?');
    await tap('CANCELAR');
    await waitFor(() => expect(screen.queryByText('Verificando Magic Link...')).toBeNull());
    expect(member()).toBe('teo');

    open(address('ivo'));
    await screen.findByText('Entrar em outra conta?');
    show({ title: 'Outro aviso' });
    await screen.findByText('Outro aviso');
    await tap('Entendi');
    await screen.findByText('Entrar em outra conta?');
    // If the application closes during the change, Téo's session must be locked or marked for its logout.
    let wasLeftOpen = false;
    const stop = store.subscribe(() => {
      const isLocked = getUtilizaBiometria(state()) === EnumSetupBiometria.ATIVO;
      if (member() === 'teo' && !isLocked && !state().usuario.saida) wasLeftOpen = true;
    });
    await tap('TROCAR');
    await waitFor(() => expect(member()).toBe('ivo'));
    stop();
    expect(wasLeftOpen).toBe(false);
    await waitFor(() => expect(screen.queryByText('Acessando conta...')).toBeNull());
    expect(state().biometria.data).toMatchObject({ utilizaBiometria: 3, ultimoLogin: null });
    expect(services.received('acesso/logout')).toHaveLength(1);
  });

  test('logs a member in who is still being logged out, even if the server looks at it for longer', async () => {
    const { token } = getUser(state());
    const look = Promise.withResolvers<void>();
    services.set('validarMagicLink', { delay: look.promise }, 1);
    store.dispatch(setLogout({ motivo: 'Logout Manual.' }));
    open(address('ivo'));
    await waitFor(() => expect(getUser(state()).token).toBeUndefined(), { timeout: 5000 });
    look.resolve();
    await waitFor(() => expect(member()).toBe('ivo'), { timeout: 5000 });
    expect(getUser(state()).token).not.toBe(token);
  });

  test('says that it has failed, also if a logout ends before the member has read another alert', async () => {
    services.set('validarMagicLink', 'errorPage', 1);
    store.dispatch(setLogout({ motivo: 'Logout Manual.' }));
    show({ title: 'Outro aviso' });
    open(address('ivo'));
    await waitFor(() => expect(member()).toBeUndefined(), { timeout: 5000 });
    await tap('Entendi');
    await screen.findByText(/Não foi possível validar/);
  });
});
