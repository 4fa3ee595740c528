import { files } from '../../platform/files';
import { storage } from '../../platform/storage';
import { startTestServer } from '../http/testing';
import { cacheImgStorage } from './imageCache';

let server: Awaited<ReturnType<typeof startTestServer>>;

beforeAll(async () => {
  server = await startTestServer();
});

afterAll(() => server.close());

test('a picture is stored as a file that is found by its address, and a newer picture replaces it', async () => {
  const address = `${server.url}/cartao.png`;
  server.answer = () => ({ headers: { 'Content-Type': 'image/png' }, body: 'antiga' });
  const first = (await cacheImgStorage(address)) ?? '';
  expect(first).toMatch(/\/img_[a-z0-9]{1,13}\.png$/);
  expect(await storage.getItem(address)).toBe(`file://${first}`);

  server.answer = () => ({ headers: { 'Content-Type': 'image/svg+xml' }, body: 'nova' });
  const second = (await cacheImgStorage(address)) ?? '';
  expect(second).toMatch(/\.jpg$/);
  expect(await files.readText(second)).toBe('nova');
  expect(await files.exists(first)).toBe(false);

  server.answer = () => ({ status: 404, body: 'nada' });
  expect(await cacheImgStorage(address)).toBeUndefined();
  expect(await storage.getItem(address)).toBe(`file://${second}`);
});
