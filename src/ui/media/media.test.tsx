import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { untilQuiet } from '../../../services/testing/quiet';
import { composeApplication } from '../../app/composition';
import { closeAlert } from '../../core/alert/slice';
import { setEsquemaCorSuccess } from '../../core/colourScheme/slice';
import { setConfigSuccess } from '../../core/config';
import { startTestServer } from '../../core/http/testing';
import { navigationRef } from '../../core/navigation/service';
import { store } from '../../core/store';
import { whileAway } from '../../platform/browser/away';
import { draw, testScheme } from '../testing';
import { Sans } from '../text';
import { windowWidth } from '../theme';
import { type Banner, Carousel, CarouselComponent, type CarouselHandle, ItemCarrosel } from '.';

let server: Awaited<ReturnType<typeof startTestServer>>;
const lost = 'https://operadora.example/perdido';
const open = jest.fn((address: string) => {
  if (address === lost) throw new Error('No browser');
});

beforeAll(async () => {
  Object.defineProperty(globalThis, 'open', { value: open, configurable: true });
  server = await startTestServer();
  await composeApplication();
  store.dispatch(setEsquemaCorSuccess(testScheme));
  const aplicacao = { bundle: 'com.example', rotas: { registraAcesso: { rota: `${server.url}/acesso` } } };
  store.dispatch(setConfigSuccess({ aplicacao, dashBoard: [{ id: '14' }, { id: '0' }] }));
});
beforeEach(() => {
  open.mockClear();
  server.received.length = 0;
  store.dispatch(closeAlert());
});
afterAll(() => server.close());

const banner: Banner = { id: 7, url_imagem: 'https://operadora.example/banner.png' };
const site = 'https://operadora.example/vacinas';

const Stack = createNativeStackNavigator();
const Nothing = () => null;

/** Beside the screens that it may open. */
const drawBanner = (item: Banner) =>
  draw(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Inicio">{() => <ItemCarrosel item={item} />}</Stack.Screen>
        <Stack.Screen name="Boleto" component={Nothing} />
        <Stack.Screen name="Noticias" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
  );

test.each<[string, object, { opened?: string; registered?: boolean; alert?: boolean }]>([
  ['a web address', { tipo_direcionamento: 2, id_registro: site }, { opened: site, registered: true }],
  ['an address that fails to open', { tipo_direcionamento: 2, id_registro: lost }, { opened: lost }],
  ['an address of another kind', { tipo_direcionamento: 2, id_registro: 'tel:192' }, { registered: true }],
  ['a functionality', { tipo_direcionamento: 1, id_funcionalidade: 14, id_registro: '3' }, { registered: true }],
  ['the news, by the number 0', { tipo_direcionamento: 1, id_funcionalidade: 0 }, { registered: true }],
  ['no functionality', { tipo_direcionamento: 1, id_funcionalidade: null }, {}],
  ['a functionality that is not offered', { tipo_direcionamento: 1, id_funcionalidade: 10 }, { alert: true }],
  ['a kind sent as text', { tipo_direcionamento: '2', id_registro: site }, {}],
  ['nothing', { id_registro: site }, {}],
])('a press on a banner that points to %s', async (_, target, expected) => {
  await drawBanner({ ...banner, ...target });
  await fireEvent.press(screen.getByRole('button'));
  await untilQuiet();
  expect(server.received).toMatchObject(
    expected.registered ? [{ body: { negocio: { idContexto: 100000, idRegistro: 7 } } }] : [],
  );
  expect(open.mock.calls.map(([address]) => address)).toEqual(expected.opened ? [expected.opened] : []);
  expect(store.getState().alert.visible).toBe(Boolean(expected.alert));
});

const pictures = () => screen.container.queryAll(({ type }) => type.includes('Image'));
const failure = 'Erro ao carregar a imagem';

const otherPicture = 'https://operadora.example/outro.png';

test.each<[string, (show: (picture: string) => Promise<void>) => Promise<void>, string]>([
  ['at a return', () => act(() => whileAway(async () => {})), banner.url_imagem],
  ['with a new address', (show) => show(otherPicture), otherPicture],
])(
  'a banner whose picture has failed ignores presses. It is tried again %s, and then leads on',
  async (_, go, next) => {
    const withPicture = (url_imagem: string) => (
      <ItemCarrosel item={{ ...banner, url_imagem, tipo_direcionamento: 2, id_registro: site }} />
    );
    await draw(withPicture(banner.url_imagem));
    await fireEvent(pictures()[0], 'error', { nativeEvent: { error: 'Not found' } });
    expect(screen.getByText(failure)).toBeVisible();
    await fireEvent.press(screen.getByRole('button'));
    expect(open).not.toHaveBeenCalled();

    await go(async (address) => screen.rerender(withPicture(address)));
    expect(screen.queryByText(failure)).toBeNull();
    expect(pictures()[0].props.source[0].uri).toBe(next);
    await fireEvent(pictures()[0], 'load', { nativeEvent: { source: { width: 32, height: 15 } } });
    await fireEvent.press(screen.getByRole('button'));
    expect(open.mock.calls[0][0]).toBe(site);
  },
);

const list = () => screen.container.queryAll(({ type }) => type === 'RCTScrollView')[0];
const at = (x: number) => ({
  nativeEvent: {
    contentOffset: { x, y: 0 },
    contentSize: { width: 2000, height: 100 },
    layoutMeasurement: { width: windowWidth, height: 100 },
  },
});
const scrollTo = (x: number) => fireEvent.scroll(list(), at(x));

test('the dots show on which item the carousel has stopped', async () => {
  await draw(<CarouselComponent data={['a', 'b', 'c']} renderItem={({ item }) => <Sans>{item}</Sans>} width={100} />);
  const colors = () =>
    screen.container
      .queryAll(({ props }) => StyleSheet.flatten(props.style)?.width === 5)
      .map(({ props }) => StyleSheet.flatten(props.style).backgroundColor);
  expect(colors()).toEqual(['#0B7A75', '#0B7A754D', '#0B7A754D']);
  await scrollTo(180);
  await waitFor(() => expect(colors()).toEqual(['#0B7A754D', '#0B7A754D', '#0B7A75']));
});

test('with `loop` the first item follows the last', async () => {
  const snap = jest.fn();
  const drawItem = (item: string) => <Sans>{item}</Sans>;
  await draw(
    <Carousel data={['a', 'b', 'c']} keyExtractor={String} renderItem={drawItem} itemWidth={100} loop onSnap={snap} />,
  );
  await scrollTo(500);
  await waitFor(() => expect(snap).toHaveBeenLastCalledWith(2));
  await scrollTo(600);
  await waitFor(() => expect(snap).toHaveBeenLastCalledWith(0));
});

test('a scroll to an item reports only that item, even if it pauses on the way', async () => {
  const snap = jest.fn();
  const ref = createRef<CarouselHandle>();
  const items = { data: ['a', 'b', 'c'], keyExtractor: String, renderItem: () => null, itemWidth: 100 };
  await draw(<Carousel {...items} ref={ref} onSnap={snap} />);
  ref.current?.snapTo(2);
  await scrollTo(90);
  await act(() => new Promise<void>((resolve) => setTimeout(resolve, 200)));
  await scrollTo(200);
  await waitFor(() => expect(snap.mock.calls).toEqual([[2]]));
});

test('a carousel whose items change their width, as on a phone that is turned, stays on its item', async () => {
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToOffset');
  const snap = jest.fn();
  const items = { data: ['a', 'b', 'c'], keyExtractor: String, renderItem: () => null, onSnap: snap };
  await draw(<Carousel {...items} itemWidth={100} />);
  await scrollTo(200);
  await waitFor(() => expect(snap).toHaveBeenLastCalledWith(2));
  await screen.rerender(<Carousel {...items} itemWidth={150} />);
  expect(scroll.mock.calls).toEqual([[{ offset: 300, animated: false }]]);
  scroll.mockRestore();
});

test.each([
  ['has stopped', ['a', 'b', 'c']],
  ['has lost most of its items', ['a']],
  ['has lost them all', []],
])('a carousel that locks while it snaps takes touches again once it %s', async (_, left) => {
  const items = { keyExtractor: String, renderItem: () => null, itemWidth: 100, loop: true, lockWhileSnapping: true };
  const isLocked = () =>
    screen.container.queryAll(({ props }) => StyleSheet.flatten(props.style)?.pointerEvents === 'auto').length > 0;
  await draw(<Carousel {...items} data={['a', 'b', 'c']} />);
  await fireEvent(list(), 'scrollBeginDrag', at(300));
  await scrollTo(340);
  expect(isLocked()).toBe(false);
  await fireEvent(list(), 'scrollEndDrag', at(340));
  expect(isLocked()).toBe(true);
  await screen.rerender(<Carousel {...items} data={left} />);
  await waitFor(() => expect(isLocked()).toBe(false));
});
