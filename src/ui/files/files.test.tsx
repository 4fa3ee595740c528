import { act, renderHook } from '@testing-library/react-native';
import { setConfigSuccess } from '../../core/config/slice';
import { composeTestStore, startTestServer } from '../../core/http/testing';
import { updateNetInfo } from '../../core/network/slice';
import { store } from '../../core/store';
import { store as disk } from '../../platform/files/store.web';
import {
  type ArquivoCompartilhado,
  download,
  getExtensionFromFileName,
  getExtensionFromMimeType,
  switchError,
  useShareFile,
} from '.';

let server: Awaited<ReturnType<typeof startTestServer>>;
const shared: { name: string; content: string }[] = [];

/** The browser's share sheet. */
const sheet = jest.fn(async ({ files: [file] }: { files: File[] }) => {
  shared.push({ name: file.name, content: await file.text() });
});
Object.assign(navigator, { canShare: () => true, share: sheet });

beforeAll(async () => {
  server = await startTestServer();
  await composeTestStore();
  const rotas = { registraLog: { rota: `${server.url}/log`, metodo: 'POST' } };
  store.dispatch(setConfigSuccess({ aplicacao: { idOperadora: '4101', rotas } }));
});
afterAll(() => server.close());

const connect = (isConnected: boolean) => store.dispatch(updateNetInfo({ isConnected, type: 'wifi' }));

beforeEach(() => {
  connect(true);
  shared.length = 0;
  server.received.length = 0;
  server.answer = ({ path }) => (path === '/boleto.pdf' ? { body: 'do endereço' } : { status: 404 });
});

async function share(file: Omit<ArquivoCompartilhado, 'format'>, isStillShown = true) {
  const { result } = await renderHook(useShareFile);
  const answer = await act(() => result.current.share({ ...file, format: '.pdf' }, () => isStillShown));
  expect(result.current.loadingFile).toBe(false);
  return answer;
}

test('content can be shared without a connection, and is used even if there is an address too', async () => {
  connect(false);
  const url = `${server.url}/boleto.pdf`;
  expect(await share({ base64: btoa('do texto'), url, fileName: 'Boleto' })).toEqual({ status: true });
  expect(shared).toEqual([{ name: expect.stringMatching(/^Boleto_\d+\.pdf$/), content: 'do texto' }]);
  expect(await share({ url })).toMatchObject({ status: false, title: 'Sem conexão de rede' });
  expect(await share({ fileName: 'Boleto' })).toMatchObject({ status: false, title: 'Arquivo indisponível' });
  expect(server.received).toEqual([]);
});

test.each([
  ['../IR 2025/2026', /^-IR 2025-2026_\d+\.pdf$/],
  ['Ação'.repeat(100), /^(Ação){7}A…ãoAção_\d+\.pdf$/],
  [undefined, /^Anexo-[0-9a-f-]{36}-\d+\.pdf$/],
])('a file named %s is shared by its address or as content, and leaves nothing behind', async (fileName, name) => {
  expect(await share({ url: `${server.url}/boleto.pdf`, fileName })).toEqual({ status: true });
  expect(await share({ base64: btoa('do texto'), fileName })).toEqual({ status: true });
  expect(shared).toEqual([
    { name: expect.stringMatching(name), content: 'do endereço' },
    { name: expect.stringMatching(name), content: 'do texto' },
  ]);
  expect(await disk.keys()).toEqual([]);
});

test('closing the share sheet is no failure, and neither is a file whose record no longer shows', async () => {
  sheet.mockRejectedValueOnce(new DOMException('closed', 'AbortError'));
  expect(await share({ url: `${server.url}/boleto.pdf` })).toEqual({ status: true });
  expect(await share({ url: `${server.url}/boleto.pdf` }, false)).toEqual({ status: true });
  expect(shared).toEqual([]);
});

test("a file that can't be downloaded is not shared, and the failure is logged without its signature", async () => {
  const url = `${server.url}/perdido.pdf`;
  expect(await share({ url: `${url}?X-Amz-Signature=segredo` })).toMatchObject({ status: false, title: 'Erro' });
  expect(shared).toEqual([]);
  expect(await disk.keys()).toEqual([]);
  const failure = {
    file: { url },
    downloadInfo: { status: 404 },
    error: { message: 'Falha ao baixar o arquivo de compartilhamento: 404' },
  };
  expect(server.received[1]).toMatchObject({
    path: '/log',
    body: { categoria: 'Compartilhamento de arquivo', idOperadora: '4101', payload: { negocio: failure } },
  });
});

test('a failed download shows an alert and throws', async () => {
  await expect(download({ url: `${server.url}/perdido.pdf`, fileName: 'laudo.pdf' }, () => true)).rejects.toThrow();
  expect(store.getState().alert.message).toBe('Não foi possível baixar o anexo. Tente novamente');
});

test.each([
  ['denied', 'Não foi possível obter acesso ao armazenamento do dispositivo.', ['Entendi']],
  [
    'blocked',
    'Não foi possível obter acesso ao armazenamento do dispositivo. Ative a permissão nas configurações',
    ['configurações', 'OK'],
  ],
  [undefined, 'Outra falha', ['Entendi']],
])('a permission that is %s', (errorType, message, buttons) => {
  switchError(errorType, { title: 'Atenção', message: 'Outra falha' });
  const { alert } = store.getState();
  expect([alert.message, alert.buttons.map(({ text }) => text)]).toEqual([message, buttons]);
});

test('extensions', () => {
  expect(['laudo.final.pdf', 'laudo', 'laudo.'].map(getExtensionFromFileName)).toEqual(['pdf', '', '']);
  const types = ['application/pdf', 'application/pdf; charset=utf-8', 'IMAGE/PNG', null];
  expect(types.map(getExtensionFromMimeType)).toEqual(['pdf', 'bin', 'bin', 'bin']);
});
