/*
 * Drives the attachments panel as a member would, with taps, picked files and answered dialogs,
 * while test services play the storage, the credentials and the signing. A test first sets how a
 * service answers (late, with an error, not at all), then acts, and checks the screen, the
 * dialogs, the requests received and what `onFinish` was given. The package's store, the open
 * dialogs and `onFinish` are shared by the tests, so each one relies on the cleanup after the one
 * before.
 */
import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { untilQuiet } from '../../services/testing/quiet';
import { answerPicker } from '../../src/platform/browser/answerPicker';
import { playConnection } from '../../src/platform/browser/connection';
import { openDialogs } from '../../src/platform/browser/dialog';
import { pressOption } from '../../src/platform/browser/pressOption';
import { playedCamera } from '../../src/platform/camera/played';
import { moveFrom, tapQuickly } from '../../src/platform/touch/testing';
import { clearDocuments } from '../logout';
import { delay } from '../operations';
import { getData, store, updateDoc } from '../store';
import { hurried, memberConfig, type Services, startUploadServices } from '../testing';
import { DocumentsManager } from './DocumentsManager';
import type { DocumentsManagerProps } from './types';

const SELECT = 'Selecionar arquivos…';

let services: Services;
const onFinish = jest.fn();

beforeEach(async () => {
  // Answers of the services change the screen outside `act`, which React would otherwise warn
  // about.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  // On Android the panel draws the sources and the camera itself; on iOS an action sheet would
  // offer them.
  jest.replaceProperty(Platform, 'OS', 'android');
  services = await startUploadServices();
});
// The order matters: the documents are cleared and requests under way come to rest before the
// services close, so that none of them fails or reaches the next test. The list of dialogs is
// emptied in place because it is an imported array that the dialogs share.
afterEach(async () => {
  await clearDocuments();
  await untilQuiet();
  await services.close();
  openDialogs.length = 0;
  onFinish.mockClear();
});

const Stack = createNativeStackNavigator();
const onDeleted = jest.fn();
/**
 * Reads `services` only when it is drawn, since `beforeEach` assigns a new one for each test.
 */
const Panel = () => <DocumentsManager {...memberConfig(services)} onDeleteUploadedFile={onDeleted} />;

const button = (name: string | RegExp) => screen.findByRole('button', { name });
const tap = async (name: string | RegExp) => fireEvent.press(await button(name));
const see = (text: string | RegExp) => screen.findByText(text);
const alerts = () => openDialogs.map(({ title, message }) => message ?? title);
const puts = () => services.received('storagePut').length;

async function open(props: DocumentsManagerProps = {}) {
  await render(<DocumentsManager {...memberConfig(services)} onFinish={onFinish} {...props} />);
  // Hidden elements count too, so this returns even while the given documents are still being
  // signed.
  await screen.findByText('Anexos', { includeHiddenElements: true });
}

/**
 * The default content is ten characters long, which is the size of 10 that a later test expects.
 * The type is PDF whatever the name, so "programa.exe" stands out by its extension alone.
 */
async function attach(name = 'Laudo.pdf', content: string | Uint8Array<ArrayBuffer> = '%PDF laudo') {
  await tap(SELECT);
  await tap('Gerenciador de arquivos');
  await answerPicker({ name, content, type: 'application/pdf' });
}

/**
 * Leaves one `onFinish` call behind, so tests that start with this count their own calls from two.
 */
async function sendOne() {
  await open();
  await attach();
  await see('Enviado');
  await tap('CONCLUIR');
  await screen.unmount();
  return onFinish.mock.lastCall[0];
}

test('the limits are shown and enforced, and after deleting all files the member can add others', async () => {
  await open({ filesValidation: { minFiles: 1, maxFiles: 1, fileMaxSize: 1, filePattern: ['.pdf', '.png'] } });
  await see('Envie 1 de 1 arquivos com até 1MB cada.Formatos aceitos: PDF e PNG.');
  await attach('programa.exe');
  // One byte above 1,000,000. A limit counted as 1,048,576 bytes would let this file pass.
  await attach('grande.pdf', new Uint8Array(1_000_001));
  await waitFor(() =>
    expect(alerts()).toEqual(['O arquivo possui um formato inválido.', 'O arquivo deve conter no máximo 1MB']),
  );
  // Neither refused file has entered the list, so there is nothing to delete.
  expect(await button('EXCLUIR TUDO')).toBeDisabled();

  await attach();
  await see('1 de 1 arquivos enviados');
  expect(await button(SELECT)).toBeDisabled();
  await tap('EXCLUIR TUDO');
  await pressOption('Sim');
  await see('Nenhum arquivo enviado');
  expect(await button(SELECT)).toBeEnabled();
  await waitFor(() => expect(services.received('storageDelete')).toHaveLength(1));
});

test.each(['signed', 'not signed'])(
  'the host gets documents of an earlier upload, %s, back unchanged',
  async (signing) => {
    const initialData = await sendOne();
    expect(initialData).toMatchObject([{ name: 'Laudo.pdf', size: 10, mimeType: 'application/pdf' }]);
    // Set after the upload, so only the signing of the given documents fails.
    if (signing === 'not signed') services.set('preSigning', 'down');
    await open({ initialData, allowDeleteUploadFile: false });
    await see('Enviado');
    expect(alerts()).toEqual(signing === 'signed' ? [] : ['Não foi possível exibir os arquivos']);
    expect(screen.queryByLabelText(/^Remover/)).toBeNull();
    expect(await button('EXCLUIR TUDO')).toBeDisabled();
    await tap('Fechar');
    // The first call comes from `sendOne`, the second from "Fechar". Equal data means that neither
    // the signed address nor a failed signing has changed what the host gets back.
    expect(onFinish.mock.calls).toEqual([[initialData], [initialData]]);
  },
);

test('a panel closes only once its documents are signed; a late signature does not reach the next one', async () => {
  const initialData = await sendOne();
  // Holds back one signature for 700 ms, long enough to press "CONCLUIR" before it comes.
  services.set('preSigning', { delay: 700 }, 1);
  await open({ initialData });
  await fireEvent.press(screen.getByText('CONCLUIR', { includeHiddenElements: true }));
  // The one call is that of `sendOne`: the press during the signing closed nothing.
  expect(onFinish).toHaveBeenCalledTimes(1);

  await screen.unmount();
  await open();
  // Only answered requests have a status. Waiting for the late answer, and 200 ms more for its
  // handler, keeps the empty list below from passing just because it was checked too early.
  await waitFor(() => expect(services.received('preSigning').filter(({ status }) => status)).toHaveLength(2));
  await delay(200);
  await see('Nenhum arquivo enviado');
});

test('a covered panel shows its own files again, and a closed one takes no more files', async () => {
  const navigation = createNavigationContainerRef();
  await render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Panel" component={Panel} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await attach();
  await see('1 de 1 arquivos enviados');
  await attach('Receita.pdf');
  await see('2 de 2 arquivos enviados');
  // The deletion outlasts the push of the second panel, so it ends while its own panel is covered.
  services.set('storageDelete', { delay: 300 }, 1);
  // Not by `tap`, which would wait for the deletion.
  const { onClick } = (await button('Remover Receita.pdf')).props;
  await act(() => void onClick({}));
  await act(async () => navigation.dispatch(StackActions.push('Panel')));
  await see('Nenhum arquivo enviado');
  await waitFor(() => expect(onDeleted).toHaveBeenCalled());
  await tap(SELECT);
  await tap('Gerenciador de arquivos');
  // Closes the second panel while its picker is still open; the answer below then belongs to no
  // open panel.
  await act(async () => navigation.goBack());
  await see('1 de 1 arquivos enviados');
  await answerPicker({ name: 'Recibo.pdf', content: '%PDF', type: 'application/pdf' });
  await delay(200);
  // Two files must be missing: "Receita.pdf", deleted while its panel was covered, and
  // "Recibo.pdf", picked for a panel that had closed.
  expect(getData().docs.map(({ fileName }) => fileName)).toEqual(['Laudo.pdf']);
});

test('a sent file stays until the storage has deleted it, its bin shows that it works, and a refusal is told even later', async () => {
  await open();
  for (const name of ['A.pdf', 'B.pdf', 'C.pdf', 'D.pdf']) await attach(name);
  await see('4 de 4 arquivos enviados');
  const listed = () => screen.getAllByText(/^.\.pdf$/).map(({ children }) => children[0]);
  const bins = () => screen.getAllByRole('button', { name: /^Remover/ });
  // Not by `tap`, which would wait for the deletion.
  const removeFirst = () => act(() => void bins()[0].props.onClick({}));
  const deletions = () => services.received('storageDelete').length;
  // The refusal comes only when the test resolves this, so the busy bin can be checked without a
  // race against time.
  const refusal = Promise.withResolvers<void>();
  services.set('storageDelete', { delay: refusal.promise, status: 500 }, 1);
  await removeFirst();
  expect(bins()[0]).toBeBusy();
  expect(bins()[0]).toBeDisabled();
  refusal.resolve();
  await waitFor(() => expect(alerts()).toHaveLength(1));
  expect(bins()[0]).toBeEnabled();

  await tapQuickly(async () => {
    await removeFirst();
    await waitFor(() => expect(listed()).toEqual(['B.pdf', 'C.pdf', 'D.pdf']));
    // The second of two quick taps meets the next file.
    await removeFirst();
  });
  // Gives a wrongly started deletion the time to reach the storage before the count.
  await act(untilQuiet);
  // Three files are left after two requests, the refused one and the one that deleted "A.pdf". The
  // quick second tap at "B.pdf" sent none.
  expect([listed().length, deletions()]).toEqual([3, 2]);

  const lateRefusal = Promise.withResolvers<void>();
  services.set('storageDelete', { delay: lateRefusal.promise, status: 500 }, 1);
  await removeFirst();
  await tap('CONCLUIR');
  // "B.pdf" is still being deleted, and the host must not keep it, even though the storage refuses
  // the deletion later.
  expect(onFinish.mock.lastCall[0].map(({ name }: { name: string }) => name)).toEqual(['C.pdf', 'D.pdf']);
  await screen.unmount();
  lateRefusal.resolve();
  await waitFor(() => expect(alerts()).toHaveLength(2));
});

test('a tap at a bin deletes no file that has just moved there', async () => {
  await open();
  for (const name of ['A.pdf', 'B.pdf']) await attach(name);
  await see('2 de 2 arquivos enviados');
  const bin = await button('Remover B.pdf');
  const press = () => act(() => void bin.props.onClick({}));
  // After the end of the upload above, and under the banner.
  for (const above of ['Remover A.pdf', 'Fechar']) {
    // Puts the bin where another button was a moment ago, so the press counts as a tap meant for
    // that button and is ignored.
    await tapQuickly(async () => {
      await moveFrom(await button(above), bin);
      await press();
    });
    expect(bin).toBeEnabled();
  }
  // The same quick press without a move does delete, which shows that the move and not the speed
  // made the difference. The delay keeps the deletion running while the bin is checked.
  services.set('storageDelete', { delay: 300 }, 1);
  await tapQuickly(press);
  expect(bin).toBeDisabled();
});

test('a failed transfer is tried three more times, then waits for the member', async () => {
  // Five failures: the first transfer, its three retries, and the transfer that the member's tap
  // starts. The sixth succeeds, as the second attempt of a new count.
  services.set('storagePut', 'errorPage', 5);
  await open();
  await attach();
  await see('Tentativa 1 de 3');
  expect(screen.queryByText('Não enviado')).toBeNull();
  await see('Não foi possível enviar o arquivo. Verifique sua conexão.');
  await see('Tentativa 3 de 3');
  expect(puts()).toBe(4);

  await tap('Tentar novamente');
  await see('Enviado');
  await see('Tentativa 2 de 3');
});

test('"CONCLUIR" during the pause before a retry asks first, and then nothing more is sent', async () => {
  await open();
  await attach();
  await see('Enviado');
  services.set('storagePut', 'errorPage', 1);
  await attach('Recibo.pdf');
  await see('Tentativa 1 de 3');
  await tap('CONCLUIR');
  expect(onFinish).not.toHaveBeenCalled();
  await pressOption('Sim');
  // Time in which the abandoned retry would have been sent.
  await delay(1000);
  expect(onFinish.mock.calls).toEqual([[[expect.objectContaining({ name: 'Laudo.pdf' })]]]);
  // One transfer for "Laudo.pdf" and the failed one for "Recibo.pdf".
  expect(puts()).toBe(2);
});

test('refused credentials are retried on a tap only; after a lost connection a file can only be removed', async () => {
  services.set('credencialTemporaria', 'errorPage', 1);
  // Without a count the storage stays down for the rest of the test.
  services.set('storagePut', 'down');
  await open();
  await attach();
  await see('Não foi possível obter a credencial de envio.');
  await tap('Tentar novamente');
  await hurried(() => see(/^Erro de conexão no envio/));
  // Matches both "Tentar novamente" and "Tentativa 1 de 3", so neither a button nor a running
  // retry is left.
  expect(screen.queryByText(/^Tenta/)).toBeNull();
  await tap('Remover Laudo.pdf');
  await see('Nenhum arquivo enviado');
});

test('a running upload shows its progress and can be stopped; a banner warns of a bad connection', async () => {
  const arrival = Promise.withResolvers<void>();
  services.set('storagePut', { delay: arrival.promise }, 1);
  await open();
  await attach();
  await waitFor(() => expect(getData().docs[0]?.upload).toBeDefined());
  // 0.579 must show as 57%, rounded down and not to 58%. A time of 0 must still be shown, not
  // taken for a missing one.
  await act(() => void store.dispatch(updateDoc({ key: getData().docs[0].key, progress: 0.579, time: 0 })));
  await see('57%');
  await see('0s restantes');
  await tap('Interromper Laudo.pdf');
  await see('Não enviado');
  // The storage answers the stopped transfer after all, which must not turn the file into a sent
  // one.
  arrival.resolve();
  await delay(1000);
  expect(screen.queryByText('Enviado')).toBeNull();
  await act(() => playConnection('3G'));
  await see('Conexão instável. O envio pode falhar');
  await act(() => playConnection('Wi-Fi'));
  expect(screen.queryByText(/^Conexão instável/)).toBeNull();
});

test('after a failed photo the camera can be used again, and a double tap sends a photo once', async () => {
  await open();
  await tap(SELECT);
  await tap('Camera');
  await pressOption('Permitir');
  playedCamera.takesPhotos = false;
  await tap('Tirar foto');
  await waitFor(() => expect(alerts()).toEqual(['Erro ao tirar foto, tente novamente']));
  playedCamera.takesPhotos = true;
  await tap('Tirar foto');
  const { onClick } = (await button('OK')).props;
  // Both calls use the handler of the same drawing, before a new one could take the button away.
  await act(() => void [onClick({}), onClick({})]);
  await see('1 de 1 arquivos enviados');
  expect(getData().docs).toMatchObject([{ type: 'image/jpeg', ext: 'jpg' }]);
});

test('the disclosure shows before the choice of sources until the member accepts it', async () => {
  const configAplicacao = { exibeDeclaracaoDestaque: true, TituloDeclaracaoImagem: 'Suas imagens' };
  const props = { authConfig: { ...memberConfig(services).authConfig, configAplicacao } };
  await open(props);
  await tap(SELECT);
  await see('Suas imagens');
  // Closing the disclosure is not accepting it, so the next tap at "Selecionar arquivos…" shows it
  // again.
  await fireEvent(screen.getByLabelText('Uso dos anexos'), 'requestClose');
  expect(screen.queryByText('Galeria')).toBeNull();
  await tap(SELECT);
  await tap('Continue');
  await see('Galeria');

  // The acceptance is kept in the store, not in the panel, so a new panel goes straight to the
  // sources.
  await screen.unmount();
  await open(props);
  await tap(SELECT);
  await see('Galeria');
});
