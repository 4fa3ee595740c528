import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { files, toFileName } from './index.web';

const { cacheDirectory, documentsDirectory } = files;

test.each([
  ['../laudo.pdf', '-laudo.pdf'],
  [' ..', 'arquivo'],
  ['. . nota', 'nota'],
  ['o fim de um emoji \ud83d', 'o fim de um emoji -'],
  [`${'ã'.repeat(71)}.pdf`, `${'ã'.repeat(71)}.pdf`],
  [`${'ã'.repeat(72)}.pdf`, `${'ã'.repeat(29)}…${'ã'.repeat(20)}.pdf`],
  [`${'😀'.repeat(54)}.pdf`, `${'😀'.repeat(29)}…${'😀'.repeat(20)}.pdf`],
])('the name %j from outside becomes %j', (name, safe) => expect(toFileName(name)).toBe(safe));

test('a file keeps its content under any name and when moved, and is removed with its folder', async () => {
  const folder = `${cacheDirectory}/fotos/2ª via`;
  const photo = `${folder}/Anexo #1 100%.bin`;
  await expect(files.writeBase64(photo, '/wCA')).rejects.toThrow();
  await files.makeDirectory(folder);
  await files.writeBase64(photo, 'data:image/png;base64,/wCA');
  expect(await files.exists(`${cacheDirectory}/fotos`)).toBe(true);
  expect(await files.readBase64(`file://${photo}`)).toBe('/wCA');

  const moved = `${documentsDirectory}/foto.bin`;
  await files.writeText(moved, 'antes');
  await files.move(photo, moved);
  expect(await files.exists(photo)).toBe(false);
  expect(await files.readBase64(moved)).toBe('/wCA');

  await files.writeText(photo, 'São Luís');
  await files.remove(`${cacheDirectory}/fotos`);
  expect([await files.exists(photo), await files.exists(folder), await files.exists(moved)]).toEqual([
    false,
    false,
    true,
  ]);
});

test('clearing the cache removes the files in it, but not its folders or the documents', async () => {
  const kept = [`${cacheDirectory}/icones/a.svg`, `${documentsDirectory}/logo.png`];
  await files.makeDirectory(`${cacheDirectory}/icones`);
  const all = [`${cacheDirectory}/boleto.pdf`, ...kept];
  for (const path of all) await files.writeText(path, 'x');
  await files.clearCache();
  expect(await Promise.all(all.map(files.exists))).toEqual([false, true, true]);
});

test('a download gives status and headers, keeps the body of an error too, and rejects without an answer', async () => {
  const server = createServer((request, response) => {
    response.writeHead(request.url === '/ok' ? 200 : 404, { 'Content-Type': 'image/svg+xml' });
    response.end(request.headers.accept);
  });
  await new Promise<void>((resolve) => server.listen(0, resolve));
  const url = `http://localhost:${(server.address() as AddressInfo).port}`;
  const to = `${cacheDirectory}/icone.svg`;

  const headers = { Accept: 'image/svg+xml' };
  expect(await files.download({ url: `${url}/ok`, to, headers })).toMatchObject({
    status: 200,
    headers: { 'content-type': 'image/svg+xml' },
  });
  expect(await files.readText(to)).toBe('image/svg+xml');
  expect((await files.download({ url: `${url}/nada`, to })).status).toBe(404);

  await new Promise((resolve) => server.close(resolve));
  await files.remove(to);
  await expect(files.download({ url: `${url}/ok`, to })).rejects.toThrow();
  expect(await files.exists(to)).toBe(false);
});
