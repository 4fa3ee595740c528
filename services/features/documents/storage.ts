/*
 * Serves an object storage over HTTP, with one map of objects for each bucket, filled at first
 * with the samples. A request passes through `serve`, which finds the bucket, has the signature
 * checked and only then calls the handler. Handlers work on the map they are given and throw
 * `StorageError` for what they refuse, which `refuse` turns into XML. The switches are read during
 * each request, so a fault turned on later affects the same routes.
 */
import { createHash } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import folder from '../../folder.cjs';
import { Reply, type Route, rawRoute } from '../../server/route.ts';
import { type Bucket, buckets } from './buckets.ts';
import { objectName, samples } from './samples.ts';
import { type Signatures, type StorageCall, StorageError } from './signature.ts';
import type { Switches } from './switches.ts';

/**
 * `read` is a function so that a sample is loaded from disk only when asked for, while an upload
 * returns the buffer it already holds.
 */
interface Stored {
  read: () => Promise<Buffer>;
  headers: Record<string, string>;
}

const digest = (name: string, bytes: Buffer, as: 'hex' | 'base64' = 'hex') => createHash(name).update(bytes).digest(as);

const tagOf = (bytes: Buffer) => `"${digest('md5', bytes)}"`;

const xml = (body: string, status = 200) =>
  new Reply(Buffer.from(`<?xml version="1.0" encoding="UTF-8"?>\n${body}`), {
    status,
    headers: { 'Content-Type': 'application/xml' },
  });

function sampleObjects(bucket: Bucket): Map<string, Stored> {
  const entries = samples.map(({ nameKey, mimeType, file }) => {
    // A sample without a file is an object of zero bytes, not a missing one.
    const read = async () => (file ? readFile(join(folder, 'files', file)) : Buffer.alloc(0));
    return [objectName(bucket, nameKey), { read, headers: { 'content-type': mimeType } }] as const;
  });
  return new Map(entries);
}

/** The body, checked against the length and the hashes in the headers. */
async function readBody({ raw, headers }: StorageCall, bytesPerSecond?: number): Promise<Buffer> {
  // Refused before any of the body is read.
  if (!headers['content-length']) throw new StorageError(411, 'MissingContentLength', 'Falta o tamanho do corpo.');
  const body = await raw.read(bytesPerSecond);
  // A missing hash differs too and is refused. `checkRequest` made sure that this header is
  // signed, so the comparison ties the body to the signature.
  if (headers['x-amz-content-sha256'] !== digest('sha256', body))
    throw new StorageError(400, 'XAmzContentSHA256Mismatch', 'O SHA-256 anunciado não é o do corpo.');
  // The MD5 is optional here, but `remove` insists on it before it calls this.
  if (headers['content-md5'] !== undefined && headers['content-md5'] !== digest('md5', body, 'base64'))
    throw new StorageError(400, 'BadDigest', 'O MD5 anunciado não é o do corpo.');
  return body;
}

const entities: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', apos: "'" };

/**
 * `&#65;` becomes `A`. The lookup by name can't miss, because `readKeys` lets through only the
 * five names in `entities` and decimal codes.
 */
const unescapeXml = (text: string) =>
  text.replace(/&(#?)(\w+);/g, (_, isCode, name) => (isCode ? String.fromCodePoint(Number(name)) : entities[name]));

/** The keys in a request to delete objects, still escaped. */
function readKeys(body: string): string[] {
  const object = /<Object><Key>((?:[^<&]|&(?:amp|lt|gt|quot|apos|#\d+);)+)<\/Key><\/Object>/g;
  const keys = [...body.matchAll(object)].map(([, key]) => key);
  // With the objects cut out, an empty `Delete` element must be left. Anything else, even a space
  // between two objects, refuses the whole list before a single object is deleted.
  if (keys.length > 0 && /^(<\?xml[^>]*>\s*)?<Delete( [^>]*)?><\/Delete>$/.test(body.replace(object, ''))) return keys;
  throw new StorageError(400, 'MalformedXML', 'O corpo não é uma lista de objetos.');
}

const isKept = (header: string) => /^(content-(type|disposition|language)|cache-control|x-amz-meta-.+)$/.test(header);

type Handler = (call: StorageCall, objects: Map<string, Stored>) => Promise<Reply>;

/** An object storage with the bucket in its path. It keeps its objects in memory, and nothing in it is public. */
export function storageRoutes(signatures: Signatures, switches: Switches): Route[] {
  const all = Object.values(buckets).map((bucket) => ({ bucket, objects: sampleObjects(bucket) }));

  const put: Handler = async (call, objects) => {
    // The body is complete and checked before the map changes, so a failed upload leaves an
    // earlier object of that name in place.
    const body = await readBody(call, switches.bytesPerSecond);
    const kept = Object.entries(call.headers).filter(([name]) => isKept(name));
    const headers = Object.fromEntries(kept.map(([name, value = '']) => [name, value]));
    objects.set(call.params.rest, { read: async () => body, headers });
    return new Reply(undefined, { headers: { ETag: tagOf(body) } });
  };

  const get: Handler = async ({ params }, objects) => {
    const object = objects.get(params.rest);
    if (!object) throw new StorageError(404, 'NoSuchKey', 'Não há objeto com este nome.');
    const body = await object.read();
    return new Reply(body, { headers: { ...object.headers, ETag: tagOf(body) } });
  };

  const head: Handler = async (call, objects) => {
    // Going through `get` gives a missing object the same 404. The switches alter only this
    // answer, never the stored object.
    const { body, headers } = await get(call, objects);
    const tag = switches.wrongTag ? tagOf(Buffer.from('outro conteúdo')) : headers.ETag;
    return new Reply(switches.wrongSize ? Buffer.alloc(0) : body, { headers: { ...headers, ETag: tag } });
  };

  const remove: Handler = async (call, objects) => {
    // `?delete` has no value, so only `undefined` means that it is absent.
    if (call.query.delete === undefined || !call.headers['content-md5'])
      throw new StorageError(400, 'InvalidRequest', 'Uma exclusão leva "?delete" e o cabeçalho "Content-MD5".');
    const keys = readKeys((await readBody(call)).toString('utf8'));
    // A key without an object is no error and is reported as deleted as well.
    for (const key of keys) objects.delete(unescapeXml(key));
    // The keys are still escaped as they arrived, so they can go into the XML unchanged.
    return xml(`<DeleteResult>${keys.map((key) => `<Deleted><Key>${key}</Key></Deleted>`).join('')}</DeleteResult>`);
  };

  async function serve(method: Route['method'], call: StorageCall, handle: Handler) {
    const found = all.find(({ bucket }) => bucket.s3Bucket === call.params.bucket);
    if (!found) throw new StorageError(404, 'NoSuchBucket', 'Não há bucket com este nome.');
    // A GET is proved by its address alone, with no headers from the reader. PUT, HEAD and POST
    // need an issued credential. The bucket is looked up first because its region is part of the
    // signature.
    if (method === 'GET') signatures.checkAddress(call, found.bucket);
    else signatures.checkRequest(call, method, found.bucket);
    return handle(call, found.objects);
  }

  const route = (name: string, method: Route['method'], handle: Handler, path = '/storage/:bucket/*') =>
    rawRoute({
      name,
      method,
      path,
      handle: (call) => serve(method, call, handle).catch((error) => refuse(error, call)),
    });

  return [
    route('storagePut', 'PUT', put),
    route('storageHead', 'HEAD', head),
    route('storageGet', 'GET', get),
    route('storageDelete', 'POST', remove, '/storage/:bucket'),
  ];
}

/** The answer quotes the request's headers, as real storages do, so nobody may log it as a whole. */
function refuse(error: unknown, { headers }: StorageCall): Reply {
  // Other errors are thrown on, so that an unexpected failure doesn't pass for an answer of the
  // storage.
  if (!(error instanceof StorageError)) throw error;
  const quoted = `<CanonicalRequest>x-amz-security-token:${headers['x-amz-security-token'] ?? ''}</CanonicalRequest>`;
  return xml(`<Error><Code>${error.code}</Code><Message>${error.message}</Message>${quoted}</Error>`, error.status);
}
