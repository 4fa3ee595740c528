import { startTestServer } from '../../core/http/testing';
import { files } from '../../platform/files';
import { SVGCacheManager } from './svgCache';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
beforeEach(() => {
  server.received.length = 0;
  server.answer = ({ path }) => ({ body: `<svg id="${path}"/>` });
});
afterAll(() => server.close());

const read = async (manager: SVGCacheManager, address: string) => {
  const { data } = await manager.cacheSVGFromUrl(address);
  return data && files.readText(data);
};

test('an icon is downloaded only once, even for two requests at once and after a restart', async () => {
  const address = `${server.url}/icones/boleto.svg`;
  const manager = new SVGCacheManager();
  const drawings = await Promise.all([read(manager, address), read(manager, address)]);
  drawings.push(await read(manager, address), await read(new SVGCacheManager(), address));
  expect(new Set(drawings)).toEqual(new Set(['<svg id="/icones/boleto.svg"/>']));
  expect(server.received).toMatchObject([{ headers: { accept: 'image/svg+xml' } }]);
});

test('icons with the same file name but different addresses are stored separately', async () => {
  const manager = new SVGCacheManager();
  expect(await read(manager, `${server.url}/a/rede.svg`)).toBe('<svg id="/a/rede.svg"/>');
  expect(await read(manager, `${server.url}/b/rede.svg`)).toBe('<svg id="/b/rede.svg"/>');
});

test.each([
  ['an error page', { status: 503, body: '<svg/>' }],
  ['a page in place of the drawing', { status: 200, body: '<html>Entre na rede</html>' }],
])('%s is not kept, and the next time asks again', async (_, answer) => {
  const address = `${server.url}/${answer.status}.svg`;
  const manager = new SVGCacheManager();
  const drawing = server.answer;
  server.answer = () => answer;
  expect(await manager.cacheSVGFromUrl(address)).toEqual({ data: '', error: expect.any(Error) });
  server.answer = drawing;
  expect(await read(manager, address)).toBe(`<svg id="/${answer.status}.svg"/>`);
});

test('after clearing, an icon is downloaded again; without an answer the download fails', async () => {
  const manager = new SVGCacheManager();
  const address = `${server.url}/limpa.svg`;
  await read(manager, address);
  await manager.clearCache();
  await read(manager, address);
  expect(server.received).toHaveLength(2);
  expect(await manager.cacheSVGFromUrl('http://127.0.0.1:1/nada.svg')).toMatchObject({ data: '' });
});
