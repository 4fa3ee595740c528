import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { drawTabs, openFunctionality } from '../../app/tabs/testing';
import { press, startOperator } from '../../app/testing';
import { setConfigSuccess } from '../../core/config/slice';
import { encodeBase64Json } from '../../core/helpers/base64';
import { pause } from '../../core/helpers/pause';
import { getUser, setLoginSuccess } from '../../core/member/slice';
import { getCurrentRoute } from '../../core/navigation/service';
import { store } from '../../core/store';
import { downloads } from '../../platform/downloads';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
beforeEach(() => {
  services.reset();
  return drawTabs(services);
});
afterAll(() => services.close());

const frame = () => screen.container.queryAll((element) => element.type === 'iframe')[0];
const isOpen = () => getCurrentRoute()?.name === 'ChatZorna';
const panel = () => screen.queryByText('Selecionar arquivos…');

const payload = { bucket: 'zelumar-documentos', bucket_path: 'chat/', upload_url: 'https://a.example', call_id: '1' };
const capture = `capturararquivo://${encodeBase64Json(payload)}`;

async function openChat(text = 'Atenção à família') {
  await openFunctionality('46');
  await waitFor(() => expect(frame()?.props.srcDoc).toContain(text));
  expect(screen.getByLabelText('Voltar')).toBeVisible();
  await fireEvent(frame(), 'load');
}

/** Returns whether the view would load the address. */
const follow = (url: string, from: object = { isTopFrame: true }) =>
  fireEvent(frame(), 'shouldStartLoadWithRequest', { url, ...from });

test('an address that is a command is never loaded, and only the exact close command closes the chat', async () => {
  await openChat();
  expect(await follow('https://a.example/')).toBe(true);
  const commands = ['abrirteclado://', 'fecharapp://x', 'https://armazenamento.example/a', 'capturararquivo://e30='];
  for (const url of commands) expect(await follow(url)).toBe(false);
  expect([isOpen(), panel()]).toEqual([true, null]);
  const data = JSON.stringify({ command: 'digitando' });
  await fireEvent(frame(), 'message', { nativeEvent: { data, url: services.url } });
  await follow('fecharapp://');
  expect(isOpen()).toBe(false);
});

const shows = (url: string) => fireEvent(frame(), 'shown', url);

test('after a link that never loads the chat can still ask for files; another site can never do that', async () => {
  await openChat();
  const elsewhere = { url: 'https://a.example/laudo.zip', loading: true };
  await fireEvent(frame(), 'navigationStateChange', elsewhere);
  // The other site's command arrives just before the event that its page is shown.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  await follow(capture);
  await shows('https://a.example/');
  await follow(capture);
  await act(() => jest.advanceTimersByTime(150));
  jest.useRealTimers();
  expect(panel()).toBeNull();
  await shows(services.url);
  await fireEvent(frame(), 'navigationStateChange', elsewhere);
  await follow(capture);
  await waitFor(() => expect(panel()).not.toBeNull());
});

test.each([{ isTopFrame: false }, {}])('a frame inside the chat loads, but starts no capture: %j', async (from) => {
  await openChat();
  expect([await follow('https://a.example/', from), await follow(capture, from)]).toEqual([true, false]);
  await pause(150);
  expect(panel()).toBeNull();
});

test('storing the session again with the same values keeps the conversation open', async () => {
  await openChat();
  const page = frame();
  await act(() => void store.dispatch(setLoginSuccess(JSON.parse(JSON.stringify(getUser(store.getState()))))));
  expect(frame()).toBe(page);
});

test('of several downloads at once only the last runs, and its file gets its extension', async () => {
  const save = jest.spyOn(downloads, 'save').mockResolvedValue();
  await openChat();
  for (const name of ['primeiro', 'Laudo 2a. via']) {
    const data = JSON.stringify({ command: 'downloadArquivo', data: { name, ext: 'pdf', url: services.url } });
    await fireEvent(frame(), 'message', { nativeEvent: { data, url: services.url } });
  }
  await waitFor(() => expect(save).toHaveBeenCalledTimes(1));
  expect(JSON.stringify(save.mock.calls)).toContain('Laudo 2a. via.pdf');
});

test('a page that fails can be left', async () => {
  services.set('chatZorna', 'errorPage');
  await openChat('<');
  await fireEvent(frame(), 'httpError');
  await press('Voltar');
  expect(isOpen()).toBe(false);
});

test('without its route the chat shows the error view, and the retry loads the routes again', async () => {
  const { data } = store.getState().configurador;
  await act(
    () => void store.dispatch(setConfigSuccess(JSON.parse(JSON.stringify(data).replace('"chatZorna"', '"x"')))),
  );
  await openFunctionality('46');
  await press('TENTAR NOVAMENTE');
  await waitFor(() => expect(frame()).toBeDefined());
  expect(isOpen()).toBe(true);
});
