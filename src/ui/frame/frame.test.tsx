import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { untilQuiet } from '../../../services/testing/quiet';
import { press } from '../../app/testing';
import { setConfigSuccess } from '../../core/config/slice';
import { clearConfigFuncionalidade } from '../../core/functionalityConfig/slice';
import { configFuncionalidadeSaga } from '../../core/functionalityConfig/worker';
import { useConfig, useFetchData } from '../../core/hooks';
import { markStale } from '../../core/hooks/stale';
import { composeTestStore, startTestServer } from '../../core/http/testing';
import { mensagensPadrao } from '../../core/messages';
import { store } from '../../core/store';
import type { Talvez } from '../../core/types';
import { useScrolledHeader } from '../header';
import { useRefresh } from '../hooks';
import { draw } from '../testing';
import { Sans } from '../text';
import { ScreenFrame } from '.';
import { createStack } from './createStack';

type Answer = { status?: number; body?: unknown };

let server: Awaited<ReturnType<typeof startTestServer>>;
let answers: { config: Answer; detail: (id: string) => Answer | Promise<Answer> };

const sound: typeof answers = {
  config: { body: { idFuncionalidade: '14', rotas: { detalhe: { urlBase: 'boletos' } } } },
  detail: (id) => ({ body: { data: [{ nome: `boleto ${id}` }] } }),
};

function Detail({ id }: { id: string }) {
  const config = useConfig('14');
  const request = useFetchData({
    ...config.route('detalhe'),
    subject: id,
    parametros: { id },
    formatPayloadEntrada: (list: Talvez<{ nome: string }[]>) => list?.find(Boolean),
  });
  const scrolled = useScrolledHeader('Boletos');
  const { refreshControl } = useRefresh(request.refresh);
  return (
    <ScreenFrame config={config} request={request} scrolled={scrolled} skeleton={<Sans>esqueleto</Sans>}>
      {(boleto) => (
        <ScrollView {...scrolled.scrolling} refreshControl={refreshControl} testID="page">
          <Sans>{boleto.nome.trim()}</Sans>
        </ScrollView>
      )}
    </ScreenFrame>
  );
}

const Stack = createNativeStackNavigator();
const page = (id: string) => (
  <NavigationContainer>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Detail">{() => <Detail id={id} />}</Stack.Screen>
    </Stack.Navigator>
  </NavigationContainer>
);

beforeAll(async () => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  server = await startTestServer();
  server.answer = ({ path, query }) => (path === '/boletos' ? answers.detail(query.id) : answers.config);
  await composeTestStore(configFuncionalidadeSaga);
  store.dispatch(setConfigSuccess({ aplicacao: { rotas: { boletos: { rota: `${server.url}/boletos` } } } }));
});

afterAll(() => server.close());

beforeEach(() => {
  store.dispatch(clearConfigFuncionalidade('14'));
  server.received.length = 0;
  answers = { ...sound };
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

test.each<[string, Partial<typeof answers>]>([
  ['a failed configuration', { config: { status: 500 } }],
  ['a configuration that is not found', { config: { status: 404 } }],
  ['a missing route', { config: { body: { idFuncionalidade: '14' } } }],
  ['a failed request', { detail: () => ({ status: 503 }) }],
  ['an answer without data', { detail: () => ({ body: {} }) }],
  ['data that the transform cannot read', { detail: () => ({ body: { data: 7 } }) }],
  ['data that cannot be drawn', { detail: () => ({ body: { data: [{}] } }) }],
])('%s shows the general error under the title, keeps the way back, and can be tried again', async (_, broken) => {
  Object.assign(answers, broken);
  await draw(page('1'));
  await screen.findByText(mensagensPadrao.tituloErroApi);
  expect(screen.getByLabelText('Voltar')).toBeVisible();
  await screen.findByRole('header', { name: 'Boletos' });
  answers = sound;
  await press('TENTAR NOVAMENTE');
  await screen.findByText('boleto 1');
  await waitFor(() => expect(screen.queryByText('Boletos')).toBeNull());
});

test('a screen that cannot be drawn has a back button, and is drawn again for another record', async () => {
  const { Navigator, Screen } = createStack<{ Lista: undefined; Boleto: { nome?: string } }>();
  const navigation = createNavigationContainerRef<{ Boleto: { nome?: string } }>();
  await draw(
    <NavigationContainer ref={navigation}>
      <Navigator>
        <Screen name="Lista">{() => <Sans>lista</Sans>}</Screen>
        <Screen name="Boleto">{({ route }) => <Sans>{(route.params.nome as string).trim()}</Sans>}</Screen>
      </Navigator>
    </NavigationContainer>,
  );
  await act(() => navigation.navigate('Boleto', {}));
  await screen.findByText(mensagensPadrao.tituloErroApi);
  await act(() => navigation.setParams({ nome: 'boleto 2' }));
  await screen.findByText('boleto 2');
  await act(() => navigation.setParams({ nome: undefined }));
  await press('Voltar');
  await screen.findByText('lista');
  expect(screen.queryByText(mensagensPadrao.tituloErroApi)).toBeNull();
});

test('pull to refresh keeps the content until the answer; after a failure the header keeps the title', async () => {
  await draw(page('1'));
  expect(screen.getByText('esqueleto')).toBeVisible();
  await fireEvent.scroll(await screen.findByTestId('page'), { nativeEvent: { contentOffset: { y: 50 } } });
  expect(screen.getByRole('header', { name: 'Boletos' })).toBeVisible();
  const answer = Promise.withResolvers<Answer>();
  answers.detail = () => answer.promise;
  void fireEvent(screen.getByTestId('pull-to-refresh'), 'refresh');
  await screen.findByLabelText('Atualizando');
  expect(screen.getByText('boleto 1')).toBeVisible();
  answer.resolve({ status: 500 });
  await screen.findByText(mensagensPadrao.tituloErroApi);
  await act(untilQuiet);
  expect(screen.getByRole('header', { name: 'Boletos' })).toBeVisible();
});

test('while a server is silent, the page says that it is being renewed, and a pull tries again', async () => {
  await draw(page('1'));
  await screen.findByText('boleto 1');
  answers.detail = () => ({ status: 504 });
  await act(() => markStale('14'));
  await screen.findByText('Atualizando...');
  // While a refresh indicator shows, Android ignores a pull.
  expect(screen.queryByLabelText('Atualizando')).toBeNull();
  answers.detail = () => sound.detail('novo');
  await fireEvent(screen.getByTestId('pull-to-refresh'), 'refresh');
  await screen.findByText('boleto novo');
  await waitFor(() => expect(screen.queryByText('Atualizando...')).toBeNull());
});

const cancelled = 'Este boleto foi cancelado.';

test.each<[unknown, string]>([
  [{ data: {} }, 'boleto 1'],
  [{ data: [], message: 'Consulta realizada com sucesso.' }, 'boleto 1'],
  [{ data: {}, message: 'OK' }, 'boleto 1'],
  [{ status: false, message: 'Serviço indisponível.' }, 'boleto 1'],
  [{ status: false, message: 'Não foi possível consultar o boleto.' }, 'boleto 1'],
  [{ data: {}, message: cancelled }, cancelled],
  [{ status: false, message: cancelled }, cancelled],
  [{ status: false, message: 'Boleto não encontrado.' }, 'Boleto não encontrado.'],
])('after %j to its renewal, the page of a record reads "%s"', async (body, text) => {
  await draw(page('1'));
  await screen.findByText('boleto 1');
  server.received.length = 0;
  answers.detail = () => ({ body });
  await act(() => markStale('14'));
  await waitFor(() => expect(server.received).toHaveLength(1));
  await act(untilQuiet);
  expect(screen.getByText(text)).toBeVisible();
  expect(screen.queryByText(mensagensPadrao.tituloErroApi)).toBeNull();
});
