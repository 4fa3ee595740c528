/*
 * Renders the document list with its viewer against locally started services and checks what
 * reaches the share sheet, which addresses the pictures show and how often signing is asked for.
 * The services are started once and shared, so what a test changes in them, in the mocked sheet or
 * in the file cache is cleared after it. Failures are produced in the services or by firing image
 * events by hand.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { buckets } from '../../services/features/documents/buckets';
import { sampleDocuments } from '../../services/features/documents/samples';
import { untilQuiet } from '../../services/testing/quiet';
import { pause } from '../../src/core/helpers/pause';
import { openDialogs } from '../../src/platform/browser/dialog';
import { pressOption } from '../../src/platform/browser/pressOption';
import { files } from '../../src/platform/files';
import { HostInFront } from '../../src/platform/modal/useIsInFront';
import { DocsViewer, type UploadedDoc } from '..';
import { getData } from '../store';
import { memberConfig, type Services, startUploadServices } from '../testing';

let services: Services;
/**
 * Stands in for navigator.share and resolves at once, as if the member had finished with the
 * sheet. Its recorded calls show which files were handed over.
 */
const sheet = jest.fn(async (_content: { files: File[] }) => {});
beforeAll(async () => {
  services = await startUploadServices();
  Object.assign(navigator, { canShare: () => true, share: sheet });
});
// The tests count sheet calls from zero and expect an empty cache, so leftovers of one test would
// fail the next.
afterEach(async () => {
  services.reset();
  sheet.mockClear();
  await files.clearCache();
});
afterAll(() => services.close());

const stored = sampleDocuments(buckets.zelumar);
/** Matches the start of the name only, because a row's label also contains the file's size and type. */
const button = (name: string) => screen.findByRole('button', { name: new RegExp(`(?<!\\d|Ver )${name}`) });
const press = async (name: string) => fireEvent.press(await button(name));

/** Presses "Compartilhar" and waits until the share sheet or the alert shows. */
const share = async () => {
  const button = await screen.findByRole('button', { name: 'Compartilhar' });
  await act(() => fireEvent.press(button));
};

/**
 * Sharing puts a copy of the document into the cache. It may go a moment after the sheet or the
 * alert shows, hence the waiting.
 */
const untilNoCopyIsLeft = () => waitFor(async () => expect(await files.listCache('')).toEqual([]));

const signedList = (docs: UploadedDoc[]) => (
  <DocsViewer docs={docs} allowsSign authConfig={{ ...memberConfig(services).authConfig, aws: buckets.zelumar }} />
);

// The shared name has to work as a file name: one without a real extension gets it from the MIME
// type, because " Silva" after the dot is none, and a path that leads upwards loses its separator.
test.each([
  ['Laudo médico 10.03.2026.PDF', 'Laudo médico 10.03.2026.PDF'],
  ['Recibo Dr. Silva', 'Recibo Dr. Silva.png'],
  ['../x.pdf', '-x.pdf'],
])('"%s" is signed under its bucket path and shared as "%s"', async (name, shared) => {
  await render(signedList(stored));
  // The viewer opens on another document first, so sharing has to follow the page that is chosen
  // afterwards and not the row that was pressed.
  await press('Relatório.docx');
  await fireEvent.press(await screen.findByRole('button', { name: `Ver ${name}` }));
  await share();
  await waitFor(() => expect(sheet).toHaveBeenCalledTimes(1));
  const [file] = sheet.mock.calls[0][0].files;
  expect([file.name, file.size > 1000]).toEqual([shared, true]);
  await untilNoCopyIsLeft();
});

test.each([
  ['an expired address', () => services.press('storage', 'expired')],
  ['a lost connection', () => services.set('storageGet', 'lost')],
  ['no address', () => services.set('preSigning', 'errorPage')],
])('sharing with %s says so, and hands nothing over', async (_what, spoil) => {
  // Spoiled before the first render, so that the address signed on opening is already affected.
  await spoil();
  await render(signedList(stored));
  await press('Relatório.docx');
  await share();
  await waitFor(() => expect(openDialogs[0]?.message).toBe('Erro ao compartilhar o arquivo, tente novamente!'));
  await pressOption('OK');
  expect(sheet).not.toHaveBeenCalled();
  await untilNoCopyIsLeft();
});

test('a document whose address has expired is shared from the next address, and the open one stays until then', async () => {
  const addresses = ['vencido', 'logo', 'logo-2'].map((name) => `${services.url}/files/zelumar/${name}.png`);
  // Index of the address that the host hands out. The failed share moves it from 0 to 1, and the
  // direct call at the end moves it to 2, while the open page has to keep showing number 1.
  let renewals = 0;
  const list = () => <DocsViewer docs={[{ name: 'Recibo.png', url: addresses[renewals] }]} renewAddresses={renew} />;
  // Acts as a host does: it answers the request for new addresses by rendering the list again with
  // other props. It is called after the first render, when rerender has its value.
  const renew = () => {
    renewals += 1;
    void rerender(list());
  };
  const { rerender } = await render(list());
  await press('Recibo.png');
  await share();
  await waitFor(() => expect(openDialogs[0]?.message).toMatch(/tente novamente/));
  await pressOption('OK');
  await share();
  await waitFor(() => expect(sheet).toHaveBeenCalledTimes(1));

  const page = screen.getByRole('image', { name: 'Recibo.png' });
  const shows = (uri: string) => page.queryAll(({ props }) => props.source?.[0]?.uri === uri).length > 0;
  await act(() => renew());
  expect([shows(addresses[1]), shows(addresses[2])]).toEqual([true, false]);
});

test('addresses that have expired are signed anew once they fail, in the list, in the viewer and for sharing', async () => {
  const { authConfig } = memberConfig(services);
  const addressOf = (name: string) => `${services.url}/storage/${buckets.zelumar.s3Bucket}/${name}`;
  // No such object is in the storage, so a new signature can't make this picture load.
  const lost = { name: 'Perdido.png', nameKey: 'perdido.png' };
  const docs = [...stored, lost].map((doc) => ({ ...doc, url: addressOf(doc.nameKey) }));
  await render(<DocsViewer docs={docs} authConfig={{ ...authConfig, aws: buckets.zelumar }} />);
  // Compares the start only, because signing appends a query to the same address.
  const pictures = (nameKey: string) =>
    screen.root?.queryAll(({ props }) => props.source?.[0]?.uri?.startsWith(addressOf(nameKey))) ?? [];
  const fail = (picture: (typeof screen)['root']) =>
    act(async () => void (picture && fireEvent(picture, 'error', { nativeEvent: { error: '403' } })));
  const asked = () => services.received('preSigning').length;
  const before = asked();

  await fail(pictures(lost.nameKey)[0]);
  await waitFor(() => expect(pictures(lost.nameKey)[0].props.source[0].uri).toMatch(/X-Amz-Signature/));
  // Moves the clock 90 seconds on before the signed address fails too. The picture is then given
  // up and not signed again, which is why the count stays at 1.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 90_000);
  await fail(pictures(lost.nameKey)[0]);
  await waitFor(() => expect(pictures(lost.nameKey)).toEqual([]));
  clock.mockRestore();
  expect(asked() - before).toBe(1);

  await press('Relatório.docx');
  await share();
  await waitFor(() => expect(sheet).toHaveBeenCalledTimes(1));
  expect(sheet.mock.calls[0][0].files[0].size).toBeGreaterThan(900);
  expect(openDialogs).toEqual([]);
  // Opening the viewer and sharing from it cost one more signing call together.
  expect(asked() - before).toBe(2);
});

test('a picture neither begins again nor changes when its address is signed anew, unless the last one fails', async () => {
  // The versionId tells which picture it is, the signature just gives access to it. Two addresses
  // that differ in the signature alone therefore count as the same picture.
  const address = (version: number, signature: string) =>
    `https://s3.example/foto.png?versionId=${version}&X-Amz-Signature=${signature}`;
  const list = (url: string) => <DocsViewer docs={[{ name: 'foto.png', url }]} />;
  const { rerender } = await render(list(address(1, 'a')));
  const pictures = () => screen.container.queryAll(({ props }) => props.source?.[0]?.uri);
  const shown = () => pictures()[0].props.source[0].uri;
  await rerender(list(address(1, 'b')));
  expect(shown()).toBe(address(1, 'a'));
  // Signature b has been waiting since the last render; the failure of a is what brings it in.
  await fireEvent(pictures()[0], 'error', { nativeEvent: { error: '403' } });
  await waitFor(() => expect(shown()).toBe(address(1, 'b')));
  await fireEvent(pictures()[0], 'load', { nativeEvent: { source: { width: 4, height: 3 } } });
  await rerender(list(address(1, 'c')));
  // After the picture has loaded, signature c changes neither the address nor brings back the
  // loading sign. The new versionId below does replace it at once.
  expect([shown(), screen.queryByLabelText('Carregando')]).toEqual([address(1, 'b'), null]);
  await rerender(list(address(2, 'c')));
  expect(shown()).toBe(address(2, 'c'));
});

test.each(['Dois.docx', 'Um.docx'])('sharing that a call has interrupted stays so while %s is shared', async (next) => {
  const report = stored.filter(({ name }) => name === 'Relatório.docx');
  const docs = ['Um.docx', 'Dois.docx'].map((name) => ({ ...report[0], name }));
  const viewer = signedList(docs);
  const list = (isInFront: boolean) => <HostInFront value={isInFront}>{viewer}</HostInFront>;
  const { rerender } = await render(list(true));
  await press('Um.docx');
  await screen.findByText('Arquivo 1 de 2');
  // The first sheet to open never settles, like one that the member leaves open, so its file has
  // to stay in the cache.
  sheet.mockReturnValueOnce(new Promise(() => {}));
  // Each promise holds back one download, so the test decides when the interrupted one and the
  // next one arrive.
  const answers = [Promise.withResolvers<void>(), Promise.withResolvers<void>()];
  for (const [index, name] of ['Um.docx', next].entries()) {
    services.set('storageGet', { delay: answers[index].promise }, 1);
    const earlier = services.received('storageGet').length;
    await fireEvent.press(await screen.findByRole('button', { name: `Ver ${name}` }));
    const { onClick } = (await screen.findByRole('button', { name: 'Compartilhar' })).props;
    await act(() => void onClick({}));
    // The request has to reach the service before the loop goes on, or the next delay could be set
    // before this download has taken its own.
    await waitFor(() => expect(services.received('storageGet')).toHaveLength(earlier + 1));
    // Going to the back and to the front again is the interruption, and it hits the first sharing
    // alone.
    if (index === 0) for (const isInFront of [false, true]) await rerender(list(isInFront));
  }
  answers[0].resolve();
  // Gives the interrupted download time to open a sheet by mistake. The single name expected at
  // the end shows that it did not.
  await act(() => pause(100));
  answers[1].resolve();
  await waitFor(() => expect(sheet).toHaveBeenCalled());
  await act(untilQuiet);
  expect(sheet.mock.calls.map(([{ files }]) => files[0].name)).toEqual([next]);
  // The one that the open share sheet may still read.
  expect(await files.listCache('')).toHaveLength(1);
});

test("opening the viewer signs all documents in one call, with the first document's bucket", async () => {
  const before = getData();
  const pictures = stored.filter(({ mimeType }) => mimeType === 'image/png');
  // Builds new objects on each call, so the second render passes equal documents with another
  // identity. That must not lead to another signing.
  const docs = () =>
    pictures.map((doc, index) => ({ ...doc, url: `https://antigo/${index}`, bucket: `balde-${index}` }));
  const { rerender } = await render(signedList(docs()));
  const asked = () => services.received('preSigning').map(({ body }) => body);
  const earlier = asked().length;
  await press('Recibo Dr. Silva');
  await screen.findByText('Arquivo 2 de 2');
  await rerender(signedList(docs()));
  // The service refuses the bucket, so the document keeps its old address.
  const page = screen.getByRole('image', { name: 'Recibo Dr. Silva' });
  expect(page.queryAll(({ props }) => props.source?.[0]?.uri === 'https://antigo/1')).toHaveLength(1);
  await press('Fechar');
  await press('Carteirinha.png');
  await screen.findByText('Arquivo 1 de 2');
  // Two openings, two calls. Both carry the bucket of the first document, even when the second one
  // is opened.
  expect(asked().slice(earlier)).toMatchObject([{ bucket: 'balde-0' }, { bucket: 'balde-0' }]);
  expect(getData()).toBe(before);
});

test('only three of fifty pictures are mounted; a swipe shows the next ones, and a tap hides the bars', async () => {
  // The first size is 0, so its row shows no megabytes. The last is 49 × 999 = 48 951 bytes, which
  // rounds to 0.05MB.
  const docs = Array.from({ length: 50 }, (_, index) => ({ name: `${index + 1}.png`, size: index * 999 }));
  await render(<DocsViewer docs={docs} />);
  expect(await button('1.png')).not.toHaveTextContent(/MB/);
  expect(await button('50.png')).toHaveTextContent(/0\.05MB/);
  await press('1.png');
  expect(screen.getByRole('image', { name: '1.png' })).toHaveTextContent('Erro ao carregar a imagem');

  const { width, height } = Dimensions.get('window');
  const pages = screen.getByTestId('document-pages');
  const sizes = { layoutMeasurement: { width, height }, contentSize: { width: 50 * width, height } };
  // Nothing is laid out in a test, so the list has to be told its size before it can work out
  // pages from a scroll.
  await fireEvent(pages, 'contentSizeChange', 50 * width, height);
  // An offset of 2.6 widths is nearest to index 3, the fourth page. It stays mounted with one
  // neighbour on each side.
  await fireEvent.scroll(pages, { nativeEvent: { ...sizes, contentOffset: { x: 2.6 * width, y: 0 } } });
  await screen.findByText('Arquivo 4 de 50');
  const mounted = () => screen.getAllByRole('image').map(({ props }) => props.accessibilityLabel);
  await waitFor(() => expect(mounted()).toEqual(['3.png', '4.png', '5.png']));

  await fireEvent(screen.getByRole('image', { name: '4.png' }), 'accessibilityTap');
  expect(screen.queryByText('Arquivo 4 de 50')).toBeNull();
  expect(screen.getByTestId('document-pages').props.scrollEnabled).toBe(false);
});
