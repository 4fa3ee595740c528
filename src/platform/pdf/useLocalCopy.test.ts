import { renderHook, waitFor } from '@testing-library/react-native';
import { startTestServer } from '../../core/http/testing';
import { files } from '../files/index.web';
import { store } from '../files/store.web';
import type { PdfPagesProps } from './types';
import { useLocalCopy } from './useLocalCopy';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

const onError = () => {};

async function open(uri: string, copy?: PdfPagesProps['copy'], more?: Partial<PdfPagesProps>) {
  const { result, unmount } = await renderHook(() => useLocalCopy(files, { uri, copy, onError, ...more }));
  await waitFor(() => expect(result.current.path ?? result.current.hasFailed).toBeTruthy());
  const { path, isOld } = result.current;
  const shown = path && (await files.readText(path));
  await unmount();
  return isOld ? `${shown}, marked as such` : shown;
}

const lost = () => Promise.reject(new Error('lost'));
const refused = () => ({ status: 403 });

test.each([
  ['kept', 'new', 'the old one', () => ({ body: 'the new one' })],
  ['renewed', 'new', 'the new one', () => ({ body: 'the new one' })],
  ['renewed', 'without an answer', 'the old one, marked as such', lost],
  ['renewed', 'behind a broken gateway', 'the old one, marked as such', () => ({ status: 503 })],
  ['renewed', 'refused', 'none', refused],
  ['passing', 'without an answer', 'none', lost],
] as const)('a %s document that is now %s shows %s', async (copy, _, expected, answer) => {
  await files.clearCache();
  server.answer = () => ({ body: 'the old one' });
  expect(await open(server.url, copy)).toBe('the old one');
  server.answer = answer;
  expect((await open(server.url, copy)) ?? 'none').toBe(expected);
  await waitFor(async () => expect(await store.keys()).toHaveLength(copy === 'passing' ? 0 : 1));
  server.answer = lost;
  if (copy !== 'passing') expect(await open(server.url, copy)).toMatch('one');
});

test.each([
  ['opens by the new one', async () => `${server.url}/2`, 'signed again'],
  ['shows the earlier copy without an answer', lost, 'signed, marked as such'],
  ['shows nothing if the new one is refused too', async () => `${server.url}/1`, undefined],
  ['shows nothing without a new one', async () => undefined, undefined],
])('a document whose address has expired %s', async (_, renewAddress, expected) => {
  server.answer = () => ({ body: 'signed' });
  await open(`${server.url}/0`, 'renewed', { record: 'plan' });
  server.answer = ({ path }) => (path === '/2' ? { body: 'signed again' } : refused());
  expect(await open(`${server.url}/1`, 'renewed', { record: 'plan', renewAddress })).toBe(expected);
});

test('two records whose documents have the same address each show their own document, even offline', async () => {
  for (const record of ['May', 'June']) {
    server.answer = () => ({ body: record });
    expect(await open(server.url, 'kept', { record })).toBe(record);
  }
  server.answer = lost;
  expect(await open(server.url, 'renewed', { record: 'May' })).toBe('May, marked as such');
  expect(await open(server.url, 'renewed', { record: 'July' })).toBeUndefined();
});

test('of many documents, or one whose address is signed anew each time, only the latest and the open ones stay', async () => {
  await files.clearCache();
  server.answer = () => ({ body: 'signed' });
  const { result, unmount } = await renderHook(() => useLocalCopy(files, { uri: server.url, onError }));
  await waitFor(() => expect(result.current.path).toBeTruthy());
  for (let opening = 1; opening <= 8; opening += 1) await open(`${server.url}?assinatura=${opening}`);
  await waitFor(async () => expect(await store.keys()).toHaveLength(7));
  expect(await store.keys()).toContain(result.current.path);
  await unmount();
  server.answer = lost;
  expect(await open(`${server.url}?assinatura=8`)).toBe('signed');
  expect(await open(`${server.url}?assinatura=3`)).toBe('signed');
  expect(await open(`${server.url}?assinatura=2`)).toBeUndefined();
});
