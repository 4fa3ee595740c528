/*
 * Checks which screen a link opens, in a small tree of navigators with empty screens. The
 * application is composed once, and `followLinks` then listens for all the tests, which send it
 * addresses as events. The tests share one store and one `navigationRef`, and none of them resets
 * the store, so a login lasts into the tests after it.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, waitFor } from '@testing-library/react-native';
import { setLoginSuccess, setLogoutSuccess } from '../core/member/slice';
import { getCurrentRoute, navigationRef } from '../core/navigation/service';
import { store } from '../core/store';
import { draw } from '../ui/testing';
import { composeApplication } from './composition';
import { followLinks, linking } from './linking';

const Root = createNativeStackNavigator();
const Services = createNativeStackNavigator();
const Appointments = createNativeStackNavigator();
const Empty = () => null;

/**
 * The route names have to match those in `linking`, where the detail's name is built from the
 * functionality's id, here 53.
 */
const MinhasConsultas = () => (
  <Appointments.Navigator>
    <Appointments.Screen name="ListaConsultas" component={Empty} />
    <Appointments.Screen name="Detalhe_53" component={Empty} />
  </Appointments.Navigator>
);
const Tabs = () => (
  <Services.Navigator>
    <Services.Screen name="Servicos" component={Empty} />
    <Services.Screen name="MinhasConsultas" component={MinhasConsultas} />
  </Services.Navigator>
);
/**
 * The first name is the route that opens. Drawing again with fewer names removes routes, as
 * unlocking the session does, and the stack falls back to one that is left.
 */
const application = (...rootRoutes: string[]) => (
  <NavigationContainer ref={navigationRef} linking={linking} navigationInChildEnabled>
    <Root.Navigator>
      {rootRoutes.map((name) => (
        <Root.Screen key={name} name={name} component={name === 'TabInicial' ? Tabs : Empty} />
      ))}
    </Root.Navigator>
  </NavigationContainer>
);

const system = new EventTarget();
const open = (path: string) =>
  act(() => system.dispatchEvent(new CustomEvent('link', { detail: `https://zelumar.corvenal.example/app/${path}` })));

// The listeners are replaced before `followLinks` subscribes, so that it hears the events sent to
// `system`. `bind` is needed because the functions are called without `system` as their `this`.
beforeAll(async () => {
  await composeApplication();
  Object.assign(globalThis, {
    addEventListener: system.addEventListener.bind(system),
    removeEventListener: system.removeEventListener.bind(system),
  });
  followLinks();
});

test('a link waits until the member unlocks the session, then opens its page', async () => {
  const { rerender } = await draw(application('BiometricValidation', 'TabInicial', 'TelecareStack'));
  await open('minhas-consultas/123');
  expect(getCurrentRoute()?.name).toBe('BiometricValidation');
  await rerender(application('TabInicial', 'TelecareStack'));
  await waitFor(() => expect(getCurrentRoute()).toMatchObject({ name: 'Detalhe_53', params: { idAgenda: '123' } }));
});

// The first session has a token, so the logout ends a member's session and `followLinks` drops the
// link: the tabs stay at Servicos. The second has none, so nobody leaves at the logout, and the
// link still waits when the next member gets in.
test.each([
  ['behind the lock is dropped at the logout', { token: 'marina' }, 'Servicos'],
  ['without a session is followed after the login', {}, 'ListaConsultas'],
])('a link that waits %s', async (_, session, name) => {
  store.dispatch(setLoginSuccess(session));
  const { rerender } = await draw(application('BiometricValidation', 'TabInicial'));
  await open('minhas-consultas');
  store.dispatch(setLogoutSuccess());
  store.dispatch(setLoginSuccess({ token: 'ivo' }));
  await rerender(application('TabInicial'));
  expect(getCurrentRoute()?.name).toBe(name);
});

// The last two paths open nothing, so Servicos stays: one ends in an incomplete percent escape,
// the other matches no pattern.
test.each([
  ['minhas-consultas', 'ListaConsultas', undefined],
  ['teleconsulta/7/9', 'TelecareStack', { screen: 'SalaEsperaTelecare', params: { idAgenda: '7', idMeeting: '9' } }],
  ['callscreen/7?autorizacao=1#a', 'TelecareStack', { screen: 'CallScreen', params: { idAgenda: '7' } }],
  ['minhas-consultas/%E0%A4%A', 'Servicos', undefined],
  ['magicLink/abc', 'Servicos', undefined],
])('the link %s opens %s', async (path, name, params) => {
  await draw(application('TabInicial', 'TelecareStack'));
  await open(path);
  expect(getCurrentRoute()?.name).toBe(name);
  // TelecareStack is empty here, so the inner screen stays in its params. The inner `params` must
  // match entirely, which shows that `autorizacao` was left out.
  if (params) expect(getCurrentRoute()?.params).toEqual(expect.objectContaining(params));
});

test("a link to appointments that are blocked for the member shows why, and doesn't open them", async () => {
  const permissoes = [{ funcionalidade: '53', acesso: false, mensagemBloqueio: 'Agende pela empresa.' }];
  store.dispatch(setLoginSuccess({ token: 't', usuarioLogado: { permissoes } }));
  await draw(application('TabInicial'));
  await open('minhas-consultas/123');
  expect(getCurrentRoute()?.name).toBe('Servicos');
  expect(JSON.stringify(store.getState().alert)).toContain('Agende pela empresa.');
});

// The library writes the missing id as text, as in `/callscreen/undefined?token=secret`. Cutting
// at `/undefined` leaves `/callscreen`.
test('the address of a call without an appointment contains neither parameters nor "undefined"', () => {
  const routes = [{ name: 'CallScreen', params: { token: 'secret' } }];
  const path = linking.getPathFromState?.({ routes: [{ name: 'TelecareStack', state: { routes } }] }, linking.config);
  expect(path).toBe('/callscreen');
});
