import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, waitFor } from '@testing-library/react-native';
import { composeApplication } from '../../app/composition';
import { closeAlert } from '../alert';
import { setConfigSuccess } from '../config';
import { setLoginSuccess, setLogoutSuccess } from '../member/slice';
import type { Permissao } from '../member/types';
import { getCurrentRoute, handleNavigation, navigateByName, navigationRef } from '../navigation/service';
import { store } from '../store';
import type { Funcionalidade } from '../types';
import { EnumFuncionalidade } from './ids';
import { renderizadorFuncionalidade } from './open';

const Stack = createNativeStackNavigator();
const Empty = () => null;
const routes = [
  'Inicio',
  'Boleto',
  'Beneficios',
  'Declaracoes',
  'FuncionalidadeEspecifica-9500',
  'GrupoDeFuncionalidade',
  'Login',
  'TemplatePesquisaStack',
];

const drawRoutes = () =>
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        {routes.map((name) => (
          <Stack.Screen key={name} name={name} component={Empty} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );

const login = (permissoes: Permissao[] = []) =>
  store.dispatch(setLoginSuccess({ token: 't', usuarioLogado: { permissoes } }));

const offer = (...tabBar: Funcionalidade[]) =>
  store.dispatch(
    setConfigSuccess({
      dashBoard: [
        { id: '14', loginObrigatorio: true },
        { id: '200', tipo: 'grupo', funcionalidades: [{ id: '20' }, { id: '502' }, { id: '10' }] },
        { id: '56', loginObrigatorio: true },
        { id: '48' },
      ],
      tabBar,
      configuracaoAcesso: { login: { id: '9', ativo: true } },
    }),
  );

beforeAll(composeApplication);

beforeEach(() => {
  offer({ id: '9500' }, { id: EnumFuncionalidade.Servicos });
  store.dispatch(closeAlert());
  store.dispatch(setLogoutSuccess());
});

test('a screen that is asked for before the navigation is ready opens afterwards', async () => {
  navigateByName('Boleto');
  const opened = handleNavigation('Login');
  expect(getCurrentRoute()).toBeUndefined();
  await drawRoutes();
  await act(() => opened);
  await waitFor(() => expect(getCurrentRoute()).toMatchObject({ name: 'Login' }));
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(['Inicio', 'Login']);
});

const detail = (screen: string, idFuncionalidade: string | number) => ({
  screen,
  params: { idRegistro: '123', idFuncionalidade },
});

test.each([
  ['14', { origem: 'banner' }, 'Boleto', { origem: 'banner', idFuncionalidade: '14' }],
  ['14', { id_registro: '123', origem: 'banner' }, 'Boleto', detail('Detalhe_14', '14')],
  ['14', { idr: '123' }, 'Boleto', detail('Detalhe_14', '14')],
  ['14', { idRegistro: '123' }, 'Boleto', { idRegistro: '123', idFuncionalidade: '14' }],
  [9500, { idr: '123' }, 'FuncionalidadeEspecifica-9500', detail('Detalhe_9000', 9500)],
  ['502', { idr: '123' }, 'Beneficios', detail('DetailChildPage', '502')],
  ['20', { idr: '123' }, 'Declaracoes', { idr: '123', idFuncionalidade: '20' }],
  ['200', { idr: '123' }, 'GrupoDeFuncionalidade', { idr: '123', idFuncionalidade: '200' }],
  ['56', { idr: '123' }, 'TemplatePesquisaStack', { screen: 'LoadConfig', params: { idRegistro: '123' } }],
])('a member opens %s with %j', async (id, parametros, name, params) => {
  await drawRoutes();
  login();
  await act(() => expect(renderizadorFuncionalidade(id, parametros)).toEqual({ navigated: true }));
  expect(getCurrentRoute()).toMatchObject({ name, params });
});

// Refunds need no login, but their tab isn't open, as on the welcome screen.
test.each(['14', '56', '10'])('a visitor who opens %s gets the login', async (id) => {
  await drawRoutes();
  await act(() => expect(renderizadorFuncionalidade(id)).toEqual({ navigated: true }));
  expect(getCurrentRoute()).toMatchObject({ name: 'Login', params: { idFuncionalidade: id } });
});

test.each([
  ['blocked, with a reason', '10', 'Em carência'],
  ['blocked', '14', 'Funcionalidade indisponível para o usuário.'],
  ['blocked under another spelling', '014', 'Funcionalidade indisponível para o usuário.'],
  ['not offered', '11', 'Funcionalidade indisponível'],
  ['without a screen', '48', 'Funcionalidade indisponível'],
])('a functionality that is %s says so', async (_, id, message) => {
  await drawRoutes();
  login([
    { funcionalidade: '10', acesso: false, mensagemBloqueio: 'Em carência' },
    { funcionalidade: '14', acesso: false, mensagemBloqueio: '' },
  ]);
  await act(() => expect(renderizadorFuncionalidade(id)).toEqual({ navigated: false }));
  expect(store.getState().alert).toMatchObject({ visible: true, title: 'Atenção', message });
  expect(getCurrentRoute()?.name).toBe('Inicio');
});

test.each(['member', 'visitor'])(
  'without the tab of the services, a %s reads that its cards are unavailable',
  async (who) => {
    offer();
    await drawRoutes();
    if (who === 'member') login();
    for (const id of who === 'member' ? ['10'] : ['10', '14']) {
      store.dispatch(closeAlert());
      await act(() => expect(renderizadorFuncionalidade(id)).toEqual({ navigated: false }));
      expect(store.getState().alert).toMatchObject({ visible: true, message: 'Funcionalidade indisponível' });
    }
    expect(getCurrentRoute()?.name).toBe('Inicio');
  },
);
