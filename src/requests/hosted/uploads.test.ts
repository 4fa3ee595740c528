import { waitFor } from '@testing-library/react-native';
import { untilQuiet } from '../../../services/testing/quiet';
import { composeTestStore, startTestServer } from '../../core/http/testing';
import { setLogoutSuccess } from '../../core/member/slice';
import { store } from '../../core/store';
import { uploadNotices } from './uploads';
import { uploadsSaga } from './worker';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
  await composeTestStore(uploadsSaga);
});
beforeEach(() => {
  server.received.length = 0;
  server.answer = () => ({});
});
afterAll(() => server.close());

const fileOf = (name: string) => ({
  fileKey: `${name}.pdf`,
  awsFileKey: `chat/${name}.pdf`,
  location: '',
  fileName: 'Laudo.pdf',
  size: 10,
  ext: 'pdf',
});

const notices = () => uploadNotices(`${server.url}/avisos`, { callId: '1' });

test('the service of a page is notified of each file with its key in the storage', async () => {
  const { onStartUploadFile, onEndUploadFile } = notices();
  onStartUploadFile?.(fileOf('a'));
  await waitFor(() => expect(server.received).toHaveLength(1));
  onEndUploadFile?.(fileOf('a'));
  await waitFor(() => expect(server.received).toHaveLength(2));
  expect(server.received.map(({ body }) => body)).toEqual([
    { fileKey: 'chat/a.pdf', callId: '1' },
    { fileKey: 'chat/a.pdf', name: 'Laudo.pdf', size: 10, ext: 'pdf', callId: '1' },
  ]);
});

describe('without an answer', () => {
  beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] }));
  afterEach(() => jest.useRealTimers());

  const STEP_S = 3;
  /** Lets this time pass by the phone's clock, which stands still during a request. */
  async function pass(seconds: number) {
    await untilQuiet();
    for (let passed = 0; passed < seconds; passed += STEP_S) {
      jest.advanceTimersByTime(STEP_S * 1000);
      await untilQuiet();
    }
  }
  const countOf = (name: string) =>
    server.received.filter(({ body }) => JSON.stringify(body).includes(`chat/${name}.pdf`)).length;

  test.each([
    ['is repeated until the service has it', [503, 500, 200], 3],
    ['is not repeated after a refusal', [404, 200], 1],
  ])('the notice of an end %s', async (_, statuses, count) => {
    server.answer = () => ({ status: statuses.shift() });
    notices().onEndUploadFile?.(fileOf('a'));
    await pass(120);
    expect([countOf('a'), jest.getTimerCount()]).toEqual([count, 0]);
  });

  test('the notice of a start is not repeated, and that of an end for ten minutes at most', async () => {
    server.answer = () => ({ status: 503 });
    notices().onStartUploadFile?.(fileOf('a'));
    notices().onEndUploadFile?.(fileOf('b'));
    await pass(660);
    expect([countOf('a'), jest.getTimerCount()]).toEqual([1, 0]);
    expect(countOf('b')).toBeGreaterThan(20);
    expect(countOf('b')).toBeLessThan(26);
  });

  test('it ends with its file, and all end with the session', async () => {
    server.answer = () => ({ status: 503 });
    for (const name of ['a', 'b']) notices().onEndUploadFile?.(fileOf(name));
    await pass(6);
    notices().onDeleteUploadedFile([fileOf('a')]);
    const [a, b] = ['a', 'b'].map(countOf);
    await pass(30);
    expect(countOf('a')).toBe(a);
    expect(countOf('b')).toBeGreaterThan(b);
    store.dispatch(setLogoutSuccess());
    expect(jest.getTimerCount()).toBe(0);
  });
});
