import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { magicLink } from '../../../services/hints';
import type { Services } from '../../../services/index';
import { App } from '../../app/App';
import { startApplication } from '../../app/testing';
import { clearConfig } from '../../core/config';
import { getUser, setLogoutSuccess } from '../../core/member/slice';
import { store } from '../../core/store';
import { draw } from '../../ui/testing';

const address = (login: string) => new URL(magicLink(login, 'zelumar.example'));
const system = new EventTarget();
const member = () => getUser(store.getState()).usuarioLogado?.login;
const validations = () => services.received('validarMagicLink').length;

async function signsIn(login: string) {
  await waitFor(() => expect(member()).toBe(login));
  await waitFor(() => expect(screen.queryByText('Acessando conta...')).toBeNull());
  expect([validations() - validatedBefore, store.getState().alert.visible]).toEqual([1, false]);
}

let services: Services;
let validatedBefore = 0;
beforeAll(async () => {
  Object.assign(globalThis, {
    addEventListener: system.addEventListener.bind(system),
    removeEventListener: system.removeEventListener.bind(system),
  });
  services = await startApplication();
});
afterAll(() => services.close());

beforeEach(() => {
  services.reset();
  validatedBefore = validations();
  store.dispatch(setLogoutSuccess());
  store.dispatch(clearConfig());
});

test('on the first start a link waits for the configuration', async () => {
  Object.assign(globalThis, { location: address('teo') });
  services.set('bundleConfig', { delay: 1500 });
  await draw(<App />);
  await signsIn('teo');
});

test('if the configuration fails, the member can load it again, and the link still works', async () => {
  services.set('setup', 'down');
  await draw(<App />);
  const retry = await screen.findByText('TENTAR NOVAMENTE');
  system.dispatchEvent(new CustomEvent('link', { detail: address('ivo').href.replace('http:', 'https:') }));
  services.reset();
  await fireEvent.press(retry);
  await signsIn('ivo');
});
