import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { composeApplication } from '../../app/composition';
import { setEsquemaCorSuccess } from '../../core/colourScheme/slice';
import { startTestServer } from '../../core/http/testing';
import { store } from '../../core/store';
import { whileAway } from '../../platform/browser/away';
import { AutoSizingImage } from '../media';
import { draw, testScheme } from '../testing';
import { Card, DynamicIcon } from '.';
import { paths } from './paths';
import { dashboardSymbols } from './symbols';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
  await composeApplication();
  store.dispatch(setEsquemaCorSuccess(testScheme));
});
afterAll(() => server.close());

/** The outlines of all drawn icons, in order. */
const getOutlines = () => screen.container.queryAll(({ props }) => Boolean(props.d)).map(({ props }) => props.d);
const outlineOf = (name: keyof typeof dashboardSymbols) => paths[dashboardSymbols[name]];

test("a card has the dashboard's colours unless it gets its own", async () => {
  await draw(<Card label="Boletos" corIcone="" corLabel="" labelStyle={{ color: '#000000', fontSize: 13 }} />);
  expect(screen.getByRole('button')).toHaveStyle({ backgroundColor: '#12345614' });
  expect(screen.getByText('Boletos')).toHaveStyle({ color: '#24403F', fontSize: 13 });
  await screen.rerender(<Card label="Boletos" corIcone="#AA0000" corLabel="#BB0000" />);
  expect(screen.getByRole('button')).toHaveStyle({ backgroundColor: '#AA000014' });
  expect(screen.getByText('Boletos')).toHaveStyle({ color: '#BB0000' });
});

test.each([
  ['Dash_boletos', 'Dash_boletos'],
  ['toString', 'Dash_rede'],
  [undefined, 'Dash_rede'],
] as const)('the name %s draws %s', async (name, drawn) => {
  await draw(<DynamicIcon name={name} />);
  expect(getOutlines()).toEqual([outlineOf(drawn)]);
});

const comeBack = () => act(() => whileAway(async () => {}));

test("an operator's icon comes from its server; if that fails, a person is drawn until the next return", async () => {
  const drawing = '<svg><path d="M1 1h2"/></svg>';
  server.answer = ({ path }) => ({ body: path === '/vacina.svg' ? drawing : `<html>Wi-Fi ${drawing}</html>` });
  await draw(<DynamicIcon name={`${server.url}/vacina.svg`} />);
  await waitFor(() => expect(getOutlines()).toEqual(['M1 1h2']));
  await screen.rerender(<DynamicIcon name={`${server.url}/sumiu.svg`} />);
  expect(getOutlines()).toEqual([]);
  await waitFor(() => expect(getOutlines()).toEqual([outlineOf('Dash_user')]));
  server.answer = () => ({ body: drawing });
  await comeBack();
  await waitFor(() => expect(getOutlines()).toEqual(['M1 1h2']));
});

test.each([
  ['an icon', <DynamicIcon key="" name="https://operadora.example/vacina.png" />],
  ['a logo', <AutoSizingImage key="" uri="https://operadora.example/logo.png" width={150} />],
])('%s that has failed is asked for again at the next return', async (_, picture) => {
  const pictures = () => screen.container.queryAll(({ type }) => type.includes('Image'));
  await draw(picture);
  await fireEvent(pictures()[0], 'error', { nativeEvent: { error: 'Not found' } });
  expect(pictures()).toEqual([]);
  await comeBack();
  expect(pictures()).toHaveLength(1);
});
