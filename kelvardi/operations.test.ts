/*
 * Drives the upload operations end to end against locally started services and the real store.
 * Results are read in four places: the statuses in the store, the requests that the services
 * received, the alerts that opened and the callbacks of the host. Each test gets its own services
 * and a fresh configuration. Many cases hold back or spoil an answer at a chosen moment, to fix
 * what happens when a stop, a removal or a logout comes in between.
 */
import { waitFor } from '@testing-library/react-native';
import axios from 'axios';
import { buckets } from '../services/features/documents/buckets';
import { sampleDocuments } from '../services/features/documents/samples';
import { openDialogs } from '../src/platform/browser/dialog';
import { files } from '../src/platform/files';
import { pickers } from '../src/platform/pickers';
import { signDocs } from './client';
import { abortUploadS3 } from './engine';
import { clearDocuments } from './logout';
import { chargeFile, delay, deleteAllFiles, removeFile, retryFile, uploadFile } from './operations';
import { statusDoc } from './status';
import {
  getData,
  isRunning,
  loadConfig,
  sentFiles,
  setAceiteDeclaracaoUploadArquivos,
  store,
  updateDoc,
} from './store';
import { hurried, memberConfig, pick, type Services, startUploadServices } from './testing';
import type { IntakeFile } from './types';

let services: Services;
const host = { onStartUploadFile: jest.fn(), onEndUploadFile: jest.fn(), onDeleteUploadedFile: jest.fn() };

/**
 * Later values win: a test passes just what differs from the member's usual configuration. Calling
 * it again loads a new configuration over the one from beforeEach.
 */
const open = (more: Parameters<typeof loadConfig>[0] = {}) =>
  store.dispatch(loadConfig({ ...memberConfig(services), ...host, ...more }));

beforeEach(async () => {
  services = await startUploadServices();
  open();
});
afterEach(async () => {
  // Comes before the services close, so that transfers still under way are aborted and don't run
  // into the next test.
  await clearDocuments();
  await services.close();
  // Emptied in place, because the dialog module and this test share the same array.
  openDialogs.length = 0;
  jest.clearAllMocks();
});

const received = (route: string) => services.received(route).length;
const docs = () => getData().docs;
const statuses = () => docs().map(({ status }) => status);
/**
 * Holds at once for an empty list, so the file has to be on the list before this is called.
 */
const settled = () => waitFor(() => expect(docs().some(isRunning)).toBe(false));
const alerts = () => openDialogs.map(({ title, message }) => `${title}: ${message}`);
/**
 * With validateStatus set to null, axios also returns refused answers, so that a test can compare
 * a 404.
 */
const download = (url = '') => axios.get(url, { responseType: 'arraybuffer', validateStatus: null });
const large = () => pick({ content: new Uint8Array(500_000) });

async function send(file?: IntakeFile) {
  await chargeFile(file ?? (await pick()));
  await settled();
  // Read from the store after the upload has settled, so it carries the final status.
  return docs()[docs().length - 1];
}

test('a file is stored unchanged under the bucket path, and the host is told of its start and end', async () => {
  open({ awsS3Config: { ...buckets.zelumar, s3UploadParams: { ContentDisposition: 'attachment;' } } });
  // The pattern repeats every 251 bytes, which fits no round block size. A block that is lost,
  // doubled or swapped would therefore show in the comparison.
  const content = Uint8Array.from({ length: 1_200_000 }, (_, index) => index % 251);
  const seen: number[] = [];
  // Records a status when it differs from the last one recorded. Other changes of the store add
  // nothing, while a return to an earlier status does show.
  const unsubscribe = store.subscribe(() => seen.at(-1) !== statuses()[0] && seen.push(statuses()[0]));
  const doc = await send(await pick({ name: 'Foto.JPG', type: 'image/jpeg', content }));
  unsubscribe();

  expect(seen).toEqual([1, 11, 1, 3]);
  // A version 1 UUID. The extension comes from the MIME type, while the host still gets JPG from
  // the file's name.
  expect(doc.key).toMatch(/^[\da-f]{8}-[\da-f]{4}-1[\da-f-]{21}\.jpeg$/);
  expect(doc.upload).toBeUndefined();
  const stored = await download(doc.signedURL);
  expect(Buffer.compare(stored.data, content)).toBe(0);
  expect(stored.headers).toMatchObject({ 'content-type': 'image/jpeg', 'content-disposition': 'attachment;' });
  const awsFileKey = `beneficiarios/anexos do app/${doc.key}`;
  // The location is an address, so its spaces are encoded; the awsFileKey above keeps them as they
  // are.
  const location = `${services.url}/storage/zelumar-documentos/beneficiarios/anexos%20do%20app/${doc.key}`;
  const file = {
    fileName: 'Foto.JPG',
    fileKey: doc.key,
    uri: doc.uri,
    mimeType: 'image/jpeg',
    size: 1_200_000,
    ext: 'JPG',
  };
  expect(host.onStartUploadFile.mock.calls).toEqual([[{ ...file, awsFileKey }]]);
  expect(host.onEndUploadFile.mock.calls).toEqual([[{ ...file, awsFileKey, location }]]);
});

/**
 * The quotation marks belong to the pattern because the error data is compared as JSON, where a
 * plain text is quoted.
 */
const md5 = /^"md5 divergente no S3: local=\w{32}, s3=\w{32}"$/;

test.each<[string, number, RegExp, () => unknown, Partial<IntakeFile>?]>([
  ['a file that is gone', 5, /no such file/, () => {}, { uri: 'file:///cache/sumiu' }],
  ['a size that is no number', 9, /Tamanho inválido/, () => {}, { fileSize: undefined }],
  ["a size that is not the file's", 9, /não corresponde/, () => {}, { fileSize: 3 }],
  ['refused credentials', 6, /"status":401/, () => services.set('credencialTemporaria', 'unauthorized')],
  ['unreadable credentials', 12, /no credentials/, () => services.set('credencialTemporaria', 'brokenJson')],
  ['credentials without an answer', 12, /"type":12/, () => services.set('credencialTemporaria', 'down')],
  ['a transfer without an answer', 12, /"isNetworkError":true/, () => services.set('storagePut', 'lost')],
  [
    'a transfer that is refused',
    4,
    /"statusCode":403,"errorCode":"SignatureDoesNotMatch"/,
    () => open({ awsS3Config: { ...buckets.zelumar, s3Regiao: 'outra' } }),
  ],
  [
    'a wrong size in the storage',
    10,
    /Tamanho divergente no S3: local=10, s3=0/,
    () => services.press('storage', 'wrongSize'),
  ],
  ['a wrong tag in the storage', 10, md5, () => services.press('storage', 'wrongTag')],
  [
    'other metadata',
    10,
    /Sha256 divergente/,
    () => open({ awsS3Config: { ...buckets.zelumar, s3UploadParams: { Metadata: {} } } }),
  ],
  ['a check that is refused', 4, /status 403/, () => services.set('storageHead', { status: 403 })],
  ['a check that gets no answer', 4, /./, () => services.set('storageHead', 'down')],
  [
    'a bucket that is no plain name',
    2,
    /plain name/,
    () => open({ awsS3Config: { s3Bucket: 'a.example/', s3Regiao: 'b' } }),
  ],
])('%s ends in status %d, and is logged once', async (_, status, details, arrange, change = {}) => {
  // Runs before the file is charged, since some rows load another configuration and others change
  // how a service answers.
  await arrange();
  const doc = await hurried(async () => send({ ...(await pick()), ...change }));
  expect(doc.status).toBe(status);
  await waitFor(() => expect(services.received('logUpload')).toMatchObject([{ status: 200 }]));
  const { payload } = Object(services.received('logUpload')[0].body);
  expect(payload).toMatchObject({ key: doc.key, errorCode: status, chaveUnica: 'chave-da-marina' });
  // The log carries the name of the status and its number, and the two have to agree. Object()
  // lets the name be looked up without a type error.
  expect(Object(statusDoc)[payload.type]).toBe(status);
  expect(JSON.stringify(payload.errorData)).toMatch(details);
  expect(host.onEndUploadFile).not.toHaveBeenCalled();
});

test.each(['storagePut', 'storageHead'])(
  'a call of %s that gets no answer is repeated with the same credentials',
  async (route) => {
    // Three answers are lost and the fourth arrives, so the route is called 4 times. The host
    // still hears of one start, and nothing is logged.
    services.set(route, 'lost', 3);
    const { status } = await hurried(send);
    expect([status, received(route)]).toEqual([statusDoc.success, 4]);
    expect([received('credencialTemporaria'), received('logUpload')]).toEqual([1, 0]);
    expect(host.onStartUploadFile).toHaveBeenCalledTimes(1);
  },
);

test('an upload that the storage refuses is not repeated', async () => {
  open({ awsS3Config: { ...buckets.zelumar, s3Regiao: 'outra' } });
  await send();
  expect(received('storagePut')).toBe(1);
});

test.each<[string, (doc: { key: string }) => unknown]>([
  ['stopped', abortUploadS3],
  ['removed', removeFile],
  ['left by a logout', clearDocuments],
])('a file that is %s after its connection was lost is not sent again', async (_, end) => {
  // Lost just once: a further attempt would succeed and raise the count to 2, so one that is not
  // prevented can't go unnoticed.
  services.set('storagePut', 'down', 1);
  await chargeFile(await pick());
  await waitFor(() => expect(received('storagePut')).toBe(1));
  // The next attempt comes in less than a second, before the transfer of a stopped file would be aborted.
  await delay(1300);
  await end(docs()[0]);
  // Long enough for the attempt that was due in less than a second.
  await delay(1000);
  expect(received('storagePut')).toBe(1);
});

test('an empty file is not sent, and not logged if the operator has turned the log off', async () => {
  open({ authConfig: { ...memberConfig(services).authConfig, utilizaLogsErrorUpload: false } });
  expect((await send(await pick({ content: '' }))).status).toBe(statusDoc.fileSizeLocalError);
  // A log request would be sent in the background, so it gets time to arrive before the list is
  // expected to be empty.
  await delay(100);
  expect(services.received()).toEqual([]);
});

test('a file without a type is not added to the list, and an alert says so', async () => {
  await chargeFile({ ...(await pick()), type: undefined });
  expect([docs(), alerts()]).toEqual([[], ['Atenção: Erro no carregamento do arquivo.']]);
});

test('a visitor can send a file, even if its address cannot be signed', async () => {
  const authConfig = {
    bundle: 'com.example.brisalva.operadora',
    authorization: null,
    chaveUnica: null,
    instancia_aplicacao: 2,
  };
  open({ awsS3Config: buckets.brisalva, authConfig });
  services.set('storagePut', 'errorPage', 1);
  services.set('preSigning', 'errorPage');
  const { key } = await send();
  // Two retries at the same time must lead to one transfer. With the first, refused one that makes
  // the two requests expected below.
  await Promise.all([uploadFile({ key }), uploadFile({ key })]);
  await settled();
  // Without a path in the bucket's configuration, the name in the storage is the key itself. The
  // missing signature leaves signedURL undefined and the upload successful.
  expect(docs()).toMatchObject([{ status: statusDoc.success, awsFileKey: key, signedURL: undefined }]);
  expect(services.received('storagePut')).toHaveLength(2);
  expect(services.received('logUpload')).toMatchObject([{ status: 200 }]);
});

test('stopping one of two files leaves the other running', async () => {
  await services.press('storage', 'throttle', { speed: '200000' });
  await Promise.all([chargeFile(await large()), chargeFile(await large())]);
  // With a document, just its transfer is stopped; without an argument, as in the tests below, it
  // applies to the whole list.
  abortUploadS3(docs()[0]);
  await settled();
  expect(statuses()).toEqual([statusDoc.error, statusDoc.success]);
  expect(docs()[0].location).toBeUndefined();
  expect(services.received('logUpload')).toMatchObject([{ body: { payload: { errorData: { isTimeout: true } } } }]);
});

test('a stopped file that arrives all the same shows as stopped, and a retry does not send it again', async () => {
  await chargeFile(await pick());
  // chargeFile returns before the file has arrived, so the stop falls into the running transfer,
  // too late to keep the file out of the storage.
  abortUploadS3();
  await waitFor(() => expect(host.onEndUploadFile).toHaveBeenCalled());
  expect([statuses(), sentFiles()]).toEqual([[statusDoc.error], []]);
  // The file is already stored, so the retry just sets the status to success and the count of
  // transfers stays at 1.
  await uploadFile(docs()[0]);
  expect([statuses(), services.received('storagePut').length]).toEqual([[statusDoc.success], 1]);
});

test('the host keeps no file that the member has removed, however late it arrived', async () => {
  await chargeFile(await pick());
  abortUploadS3();
  await waitFor(() => expect(host.onEndUploadFile).toHaveBeenCalled());
  await removeFile(docs()[0]);
  // The file showed as stopped but had reached the storage, so removing it also has to delete it
  // there and tell the host.
  expect([docs(), received('storageDelete')]).toEqual([[], 1]);
  expect(host.onDeleteUploadedFile).toHaveBeenCalledTimes(1);

  services.set('storageHead', { delay: 300 });
  await chargeFile(await pick());
  // The second check, as the first file had one too. It is held for 300 ms, and the list is
  // emptied in that time.
  await waitFor(() => expect(received('storageHead')).toBe(2));
  await deleteAllFiles();
  await delay(500);
  // The one call belongs to the first file. The second was removed before its check came back and
  // is not reported.
  expect(host.onEndUploadFile).toHaveBeenCalledTimes(1);
});

test.each<[string, (doc: { key: string }) => unknown]>([
  ['stopped', () => abortUploadS3()],
  ['removed', removeFile],
])('a file that is %s during its preparation, or before its retry, is not sent', async (_, end) => {
  // Not awaited, so that the end comes during the preparation. The document is on the list as soon
  // as the call returns its promise.
  const preparing = chargeFile(await pick());
  await end(docs()[0]);
  await preparing;
  expect(host.onStartUploadFile).not.toHaveBeenCalled();

  services.set('storagePut', 'errorPage', 1);
  const failed = await send();
  const retry = retryFile(failed);
  // A retry counts as running from the call on, before it sends anything, so it can be stopped
  // while it waits.
  expect(docs().some(isRunning)).toBe(true);
  await end(failed);
  await retry;
  expect(host.onStartUploadFile).toHaveBeenCalledTimes(1);
  expect(docs().some(isRunning)).toBe(false);
});

test('of an online file, one copy is sent, and none that arrives too large after the panel was closed', async () => {
  const copies = [await pick(), await pick(), await large()].map(({ uri = '' }) => uri);
  const copying = jest.spyOn(pickers, 'copyOf');
  for (const copy of copies) copying.mockImplementationOnce(() => delay(100).then(() => copy));
  // The limit is 0.1 MB, or 100 000 bytes. The size of an online file is unknown at first and
  // given as 0, so the third copy, with 500 000 bytes, turns out too large when it arrives.
  const online = { ...(await pick()), uri: 'content://nuvem/laudo', fileSize: 0, limits: { fileMaxSize: 0.1 } };

  const sending = chargeFile(online);
  const [{ key }] = docs();
  // Another panel has covered this one for a moment.
  store.dispatch(updateDoc({ key, status: statusDoc.uploadError }));
  // Both calls ask for a copy of the same file. One of the copies is sent, and the other has to be
  // deleted.
  await Promise.all([sending, uploadFile({ key })]);
  await settled();
  expect([statuses(), received('storagePut')]).toEqual([[statusDoc.success], 1]);

  const late = chargeFile(online);
  abortUploadS3();
  await late;
  // The late copy breaks the size limit, but after the stop no alert may come up for it.
  expect(alerts()).toEqual([]);
  expect(await Promise.all(copies.map(files.exists))).toEqual([true, false, false]);
  copying.mockRestore();
});

test('a retry waits, then sends the file, even if that was online at first', async () => {
  services.set('storagePut', 'errorPage', 1);
  const file = await pick();
  // Answers once. A retry that asked for a second copy would reach the real picker with an address
  // that doesn't exist.
  jest.spyOn(pickers, 'copyOf').mockResolvedValueOnce(file.uri ?? '');
  await retryFile(await send({ ...file, uri: 'content://nuvem/laudo', fileSize: 0 }));
  await settled();
  expect(statuses()).toEqual([statusDoc.success]);
});

test.each(['credencialTemporaria', 'storageDelete'])(
  'a sent file stays while %s fails, and can be removed afterwards',
  async (route) => {
    // Characters with a meaning in addresses or XML, to prove that storing, signing and deleting
    // all write the path in the same way.
    open({ awsS3Config: { ...buckets.zelumar, s3BucketPath: "P&D <exames> d'água+/" } });
    const doc = await send();
    services.set(route, 'errorPage', 1);
    await removeFile(doc);
    expect(alerts()).toEqual(['Atenção: Falha ao remover o arquivo. Por favor, tente novamente mais tarde.']);
    expect([statuses(), (await download(doc.signedURL)).status]).toEqual([[statusDoc.success], 200]);

    // Two presses in a row must delete once: the host is called a single time, with a list of one
    // file.
    const removals = [removeFile(doc), removeFile(doc)];
    // What the host gets if the member closes the panel now.
    expect(sentFiles()).toEqual([]);
    await Promise.all(removals);
    expect([docs(), (await download(doc.signedURL)).status]).toEqual([[], 404]);
    expect(host.onDeleteUploadedFile.mock.calls).toMatchObject([[[{ fileKey: doc.key, url: doc.location, size: 10 }]]]);
  },
);

test('earlier documents are signed by their names in the storage, and can be deleted together', async () => {
  const signed = await signDocs(sampleDocuments(buckets.zelumar));
  for (const { awsFileKey, signedURL } of signed.docs)
    expect(decodeURIComponent(signedURL ?? '')).toContain(awsFileKey);
  open({ initialData: signed.docs });
  const { signedURL } = docs()[0];
  expect((await download(signedURL)).status).toBe(200);
  // The list is empty at once, while the storage still answers. The alert for a failed deletion
  // therefore comes after the rows have gone.
  const deleting = deleteAllFiles();
  expect(docs()).toEqual([]);
  await deleting;
  expect((await download(signedURL)).status).toBe(404);

  open({ initialData: signed.docs });
  services.set('storageDelete', 'errorPage', 1);
  await deleteAllFiles();
  expect(alerts()).toEqual([expect.stringContaining('Falha ao remover')]);
});

test("a list signs with its own configuration, even without a bucket, and leaves the panel's as is", async () => {
  const before = getData();
  const config = { auth: { bundle: 'com.example.brisalva.operadora', instancia_aplicacao: 2 }, awsS3Config: {} };
  // The second document has no nameKey, so there is nothing to sign and it comes back as it was
  // given.
  const given = [{ name: 'Laudo', nameKey: 'amostra-1.pdf' }, { name: 'Sem chave' }];
  const signed = await signDocs(given, config);
  expect([(await download(signed.docs[0].signedURL)).status, signed.docs[1]]).toEqual([200, given[1]]);
  services.set('preSigning', 'brokenJson');
  // Unreadable answers raise no exception: the caller gets the documents it gave, with an error
  // mark.
  expect(await signDocs(given, config)).toEqual({ error: true, docs: given });
  expect(getData()).toBe(before);
});

test('a logout aborts the transfers and removes everything except the accepted disclosure', async () => {
  store.dispatch(setAceiteDeclaracaoUploadArquivos());
  await services.press('storage', 'throttle', { speed: '200000' });
  const file = await pick({ content: new Uint8Array(100_000) });
  await chargeFile(file);
  await delay(100);
  await clearDocuments();
  await delay(1000);
  // The check follows a finished transfer, so its absence shows that the transfer was aborted.
  expect(services.received('storageHead')).toEqual([]);
  expect(store.getState()).toMatchObject({
    data: { auth: undefined, docs: [] },
    declaracaoUploadArquivos: { aceito: true },
  });
  // The copy of the picked file belongs to the member's data and has to go as well.
  expect(await files.exists(file.uri ?? '')).toBe(false);
});

test.each<[string, object]>([
  ['credencialTemporaria', { status: 500 }],
  ['storageHead', {}],
  ['storageDelete', { status: 500 }],
])(
  'a call of %s that is still open at the logout shows no alert to the next member and sends nothing in their name',
  async (route, behaviour) => {
    const doc = route === 'storageDelete' ? await send() : undefined;
    // For a removal, the file was sent first and the host was told of its end. That call must not
    // count.
    host.onEndUploadFile.mockClear();
    // Keeps the answer open over the logout and the next login, until the test lets it go.
    const answer = Promise.withResolvers<void>();
    services.set(route, { ...behaviour, delay: answer.promise });
    void (doc ? removeFile(doc) : chargeFile(await pick()));
    await waitFor(() => expect(received(route)).toBe(1));
    // Sending the file may already have signed an address, so the count below starts from here.
    const signed = received('preSigning');
    await clearDocuments();
    open({ authConfig: { ...memberConfig(services).authConfig, authorization: services.signIn('ivo').token } });
    answer.resolve();
    await delay(400);
    // The late answer belongs to the earlier session: with the new token it may neither sign nor
    // log, and its failure stays silent.
    expect([received('preSigning') - signed, received('logUpload'), alerts()]).toEqual([0, 0, []]);
    expect(host.onEndUploadFile).not.toHaveBeenCalled();
  },
);
