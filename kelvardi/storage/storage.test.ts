/*
 * Runs the storage functions over real HTTP, against small servers on this machine, and checks
 * which addresses `addressOf` builds or refuses. Files come from `pick`, pass through `putObject`,
 * and are looked up with `headObject`. One server stays silent to test the time limit, a separate
 * process checks signatures, and a third judges only the signing time. The servers take a free
 * port, so an address can be built only after its server listens.
 */
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { createServer } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileInfo } from '../../src/platform/fileInfo';
import { pick } from '../testing';
import { addressOf, deleteObjects, headObject, putObject } from '.';

const credencial = { AccessKeyId: 'S3RVER', SecretAccessKey: 'S3RVER', SessionToken: 'sessao' };
/**
 * The pause answers false, so `untilAnswered` throws the first failure instead of waiting and
 * asking again. Nothing keeps the controller, so this signal never aborts.
 */
const alone = { signal: new AbortController().signal, pause: async () => false, onProgress: () => {} };

// A bucket name with a dot goes into the path, because the wildcard certificate of the storage
// covers only one label before its domain. Slashes in a key stay, while a space, plus, question
// mark or hash is encoded.
test.each([
  ['exames', 'a b/c+d(1).pdf', 'https://exames.s3.sa-east-1.amazonaws.com/a%20b/c%2Bd%281%29.pdf'],
  ['exames.do_app', 'a?b#c', 'https://s3.sa-east-1.amazonaws.com/exames.do_app/a%3Fb%23c'],
])('the standard address in the bucket %s of %s', (bucket, key, url) => {
  expect(addressOf({ bucket, region: 'sa-east-1' }, key).url).toBe(url);
});

// Put into a URL unchecked, the first two buckets would make `outro.example` the host, and the
// dots would climb out of the bucket's path.
test.each([
  ['outro.example/', 'sa-east-1', 'a'],
  ['exames', 'x@outro.example#', 'a'],
  ['exames', undefined, 'a'],
  ['..', 'sa-east-1', 'a'],
  ['exames', 'sa-east-1', '../outro/a'],
])('the bucket %s in %s has no address for %s', (bucket, region, key) => {
  expect(() => addressOf({ bucket, region }, key)).toThrow();
});

test('a transfer without progress for a minute times out', async () => {
  const silent = createServer().listen(0, '127.0.0.1');
  await once(silent, 'listening');
  const storage = `http://127.0.0.1:${Object(silent.address()).port}`;
  const address = addressOf({ bucket: 'exames', region: 'us-east-1', storage }, 'a.pdf');
  const { uri: path = '' } = await pick();
  // Only timers and the clock are faked. Node's network code needs the three functions left out,
  // and without them the request would never arrive.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  const sending = putObject(credencial, { address, path, sha256: '0', headers: {}, ...alone });
  // The stall timer starts just before the transfer, after the asynchronous signing. Once the
  // request has arrived the timer surely exists, and 61 seconds take it past its 60.
  await once(silent, 'request');
  await jest.advanceTimersByTimeAsync(61_000);
  jest.useRealTimers();
  expect((await sending).failure).toMatchObject({ isNetworkError: true, isTimeout: true });
  silent.close();
});

describe('against an independent storage server', () => {
  const directory = mkdtempSync(join(tmpdir(), 'storage-'));
  // `beforeAll` sets `storage` when the port is known. `put` and `head` build their address at
  // each call, so they see it.
  const place = { bucket: 'exames', region: 'us-east-1', storage: '' };
  let server: ChildProcess;

  // Runs in its own process, because jest can't load all modules of the server.
  beforeAll(async () => {
    const options = { port: 0, address: '127.0.0.1', silent: true, vhostBuckets: false, directory };
    // The child process prints the port it was given, and the first output read below is that
    // number.
    const script = `new (require('@20minutes/s3rver'))(${JSON.stringify({ ...options, configureBuckets: [{ name: 'exames' }] })})
      .run().then(({ port }) => console.log(String(port)))`;
    const started = spawn(process.execPath, ['-e', script], { stdio: ['ignore', 'pipe', 'inherit'] });
    server = started;
    place.storage = `http://127.0.0.1:${Number(String(await once(started.stdout, 'data')))}`;
  });
  afterAll(() => {
    server.kill();
    rmSync(directory, { recursive: true });
  });

  // The SHA-256 is sent twice: as the signed content hash, and as metadata that `headObject` reads
  // back.
  async function put(key: string, secret = credencial.SecretAccessKey) {
    const { uri: path = '' } = await pick();
    const { sha256, md5 } = await fileInfo.digests(path);
    const headers = { 'content-type': 'application/pdf', 'x-amz-meta-sha256': sha256 };
    const upload = { address: addressOf(place, key), path, sha256, headers, ...alone };
    return { sha256, md5, ...(await putObject({ ...credencial, SecretAccessKey: secret }, upload)) };
  }

  const head = (key: string) => headObject(credencial, addressOf(place, key), alone.pause);

  test('an object can be stored, looked up and deleted', async () => {
    // The ampersand must be escaped in the XML of the deletion, and the space, accent and
    // parentheses must be encoded alike in URL and signature.
    const key = 'P&D/laudo médico (1).pdf';
    const { sha256, md5, tag, failure } = await put(key);
    expect([failure, tag]).toEqual([undefined, `"${md5}"`]);
    // The content `%PDF laudo` from `pick` is ten bytes long.
    expect(await head(key)).toEqual({ ETag: tag, ContentLength: 10, sha256 });
    expect(await deleteObjects(credencial, place, [key])).toBe(true);
    await expect(head(key)).rejects.toThrow('404');
  });

  test('a wrong secret is refused', async () => {
    expect((await put('a.pdf', 'outro')).failure).toMatchObject({
      statusCode: 403,
      errorCode: 'SignatureDoesNotMatch',
    });
  });
});

// With a wrong clock the upload is refused once, then accepted. The lookup after it succeeds at
// once, so the correction must outlast the request that found it.
test.each([
  [0, [200, 200]],
  [20, [403, 200, 200]],
  [-20, [403, 200, 200]],
])('to a phone that is %d minutes ahead the storage answers %j', async (minutes, answers) => {
  // Taken before the mock below, so the server judges by the real time while the client sees the
  // shifted one.
  const { now } = Date;
  const given: number[] = [];
  const server = createServer(({ headers }, response) => {
    // The header has the form YYYYMMDDTHHMMSSZ, and the seconds are ignored. Without the header
    // the difference is NaN, the comparison is false and the answer is 403.
    const [, ...parts] = /^(....)(..)(..)T(..)(..)/.exec(String(headers['x-amz-date'])) ?? [];
    const [year, month, ...rest] = parts.map(Number);
    const isNear = Math.abs(Date.UTC(year, month - 1, ...rest) - now()) < 15 * 60_000;
    given.push(isNear ? 200 : 403);
    response.writeHead(isNear ? 200 : 403).end();
  }).listen(0, '127.0.0.1');
  await once(server, 'listening');
  const storage = `http://127.0.0.1:${Object(server.address()).port}`;
  const address = addressOf({ bucket: 'exames', region: 'us-east-1', storage }, 'a.pdf');
  const { uri: path = '' } = await pick();
  jest.spyOn(Date, 'now').mockImplementation(() => now() + minutes * 60_000);
  await putObject(credencial, { address, path, sha256: '0', headers: {}, ...alone });
  await headObject(credencial, address, alone.pause);
  jest.restoreAllMocks();
  server.close();
  expect(given).toEqual(answers);
});
