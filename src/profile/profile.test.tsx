import { act, screen, waitFor } from '@testing-library/react-native';
import type { Services } from '../../services/index';
import { drawApplication, press, startOperator } from '../app/testing';
import { hasValidUser, setLoginSuccess, setLogoutSuccess } from '../core/member/slice';
import { navigate } from '../core/navigation/service';
import { store } from '../core/store';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
afterAll(() => services.close());

test('a member can log out in the profile, and is asked first', async () => {
  store.dispatch(setLoginSuccess(services.signIn('marina')));
  await drawApplication();
  await act(() => navigate('TabInicial', { screen: 'MeuPerfil' }));
  await screen.findByText('Marina Corvalhes Tourivo');
  expect(screen.getByText(/^\d+ anos$/)).toBeVisible();

  await press('Logout');
  const { title, buttons } = store.getState().alert;
  expect([title, ...buttons.map(({ text }) => text)]).toEqual(['Deslogar da conta', 'AINDA NÃO', 'SAIR']);
  expect(hasValidUser(store.getState())).toBe(true);
  await act(() => buttons[1]?.onPress?.());
  await waitFor(() => expect(hasValidUser(store.getState())).toBe(false));
});

test('a visitor can log in although the profile has no configuration', async () => {
  services.set('funcionalidade', 'down');
  store.dispatch(setLogoutSuccess());
  await drawApplication();
  await act(() => navigate('TabInicialVisitante', { screen: 'MeuPerfil' }));
  await screen.findByRole('button', { name: 'Entrar' });
});
