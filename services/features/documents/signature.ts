/*
 * Signs storage addresses and checks the requests that reach the storage. A `Signatures` object
 * keeps the credentials it issued and one key of its own in memory, so what one instance signs or
 * issues means nothing to another. Requests prove themselves in one of two ways: an address
 * carries a signature made with the own key, while other requests are signed in their headers with
 * an issued credential. Both checks compute the signature again with aws4 and compare it with the
 * one received. A check that fails throws a `StorageError`, whose code and status become the
 * answer.
 */
import { randomBytes } from 'node:crypto';
import aws4 from 'aws4';
import type { Call, Raw } from '../../server/route.ts';
import { type Bucket, buckets } from './buckets.ts';

export type StorageCall = Call & { raw: Raw };

/** An error as object storages report it. */
export class StorageError extends Error {
  readonly status: number;
  readonly code: string;

  constructor(status: number, code: string, message: string) {
    super(message);
    this.status = status;
    this.code = code;
  }
}

/**
 * The assertion signature lets the compiler narrow what was tested, so `key` counts as defined
 * after its check.
 */
function insist(holds: unknown, code: string, message: string, status = 403): asserts holds {
  if (!holds) throw new StorageError(status, code, message);
}

const MINUTE = 60_000;

/**
 * The id is LOCAL and 16 hex digits, which fits the `\w+` that `checkRequest` expects before the
 * first slash.
 */
const newKey = () => ({
  accessKeyId: `LOCAL${randomBytes(8).toString('hex').toUpperCase()}`,
  secretAccessKey: randomBytes(30).toString('base64'),
});

/**
 * Time 0 becomes 19700101T000000Z: separators and milliseconds go, so a stamp is exact only to the
 * second.
 */
const toStamp = (time: number) => new Date(time).toISOString().replace(/[-:]|\.\d+/g, '');
/**
 * A missing stamp gives NaN. The checks demand that a `<` comparison holds, so NaN is refused and
 * not let through.
 */
const fromStamp = (stamp = '') => Date.parse(stamp.replace(/^(....)(..)(..T..)(..)(..Z)$/, '$1-$2-$3:$4:$5'));

type Issued = ReturnType<typeof newKey> & { sessionToken: string; bucket: string; until: number };

/** Issues temporary credentials and signed addresses, and checks requests against them. */
export class Signatures {
  readonly #issued = new Map<string, Issued>();
  readonly #own = newKey();

  /** Good for one bucket and one hour. */
  issue({ s3Bucket }: Bucket) {
    const sessionToken = randomBytes(48).toString('base64');
    const key = { ...newKey(), sessionToken, bucket: s3Bucket, until: Date.now() + 60 * MINUTE };
    // Entries stay after they expire, so an old key is answered with ExpiredToken, and
    // `isQuotedIn` still recognises it.
    this.#issued.set(key.accessKeyId, key);
    return { AccessKeyId: key.accessKeyId, SecretAccessKey: key.secretAccessKey, SessionToken: sessionToken };
  }

  isQuotedIn(text: string): boolean {
    const secrets = [...this.#issued.values()].flatMap((key) => [
      key.accessKeyId,
      key.secretAccessKey,
      key.sessionToken,
    ]);
    return secrets.some((secret) => text.includes(secret));
  }

  /** The path with a signature in its query, which is valid for `seconds` from `since` on. */
  presign(host: string, path: string, bucket: Bucket, { since, seconds }: { since: number; seconds: number }) {
    // aws4 keeps a date and a duration already in the query, which lets `since` lie in the past
    // and lets `checkAddress` repeat the same signature later.
    return this.#signQuery(host, `${path}?X-Amz-Date=${toStamp(since)}&X-Amz-Expires=${seconds}`, bucket);
  }

  /** The same data, with each address of the storage signed for an hour, so that its readers can open the files. */
  signAddresses<Data>(data: Data): Data {
    const since = Date.now();
    // The replacer visits properties at any depth. Only a `url` that names a known bucket changes;
    // a query it had is dropped before signing.
    const text = JSON.stringify(data, (name, value) => {
      const [, origin, host = '', path = '', ofBucket = ''] =
        (name === 'url' && String(value).match(/^(https?:\/\/([^/]+))(\/storage\/([^/?]+)\/[^?]+)/)) || [];
      const bucket = Object.values(buckets).find(({ s3Bucket }) => s3Bucket === ofBucket);
      return bucket ? origin + this.presign(host, path, bucket, { since, seconds: 3600 }) : value;
    });
    return JSON.parse(text);
  }

  checkAddress({ raw, query, headers }: StorageCall, bucket: Bucket) {
    const signature = query['X-Amz-Signature'];
    insist(signature, 'AccessDenied', 'O endereço não está assinado.');
    const unsigned = raw.target.replace(/&X-Amz-Signature=[^&]*/, '');
    const expected = this.#signQuery(headers.host ?? '', unsigned, bucket);
    // aws4 appends the signature last, hence `endsWith`. The expiry below is read after this, once
    // the signature has confirmed it.
    insist(expected.endsWith(`X-Amz-Signature=${signature}`), 'SignatureDoesNotMatch', 'A assinatura não confere.');
    const until = fromStamp(query['X-Amz-Date']) + 1000 * Number(query['X-Amz-Expires']);
    insist(Date.now() < until, 'AccessDenied', 'O endereço venceu.');
  }

  checkRequest(call: StorageCall, method: string, bucket: Bucket) {
    const { headers } = call;
    const form = /^AWS4-HMAC-SHA256 Credential=(\w+)\/\S+, ?SignedHeaders=(\S+), ?Signature=(\w+)$/;
    const [, id = '', list = '', signature] = headers.authorization?.match(form) ?? [];
    insist(signature, 'AccessDenied', 'O pedido não está assinado.');
    const key = this.#issued.get(id);
    insist(key, 'InvalidAccessKeyId', 'A chave não foi emitida aqui.');
    insist(headers['x-amz-security-token'] === key.sessionToken, 'InvalidToken', 'O token não é o da chave.', 400);
    insist(Date.now() < key.until, 'ExpiredToken', 'A credencial venceu.', 400);
    insist(key.bucket === bucket.s3Bucket, 'AccessDenied', 'A credencial é de outro bucket.');
    const skew = Math.abs(Date.now() - fromStamp(headers['x-amz-date']));
    insist(skew < 15 * MINUTE, 'RequestTimeTooSkewed', 'A hora do pedido difere demais da do serviço.');
    const names = list.split(';');
    // Every x-amz- header sent must be among the signed ones, or it could change without affecting
    // the signature. The body's hash is demanded even if absent, because `readBody` relies on it.
    const needed = [
      'host',
      'x-amz-content-sha256',
      ...Object.keys(headers).filter((name) => name.startsWith('x-amz-')),
    ];
    const unsigned = needed.find((name) => !names.includes(name));
    insist(!unsigned, 'AccessDenied', `O cabeçalho "${unsigned}" não está assinado.`);
    insist(
      signature === signatureOf(call, { method, names, bucket, key }),
      'SignatureDoesNotMatch',
      'A assinatura não confere.',
    );
  }

  #signQuery(host: string, path: string, { s3Regiao: region }: Bucket): string {
    return aws4.sign({ service: 's3', region, host, path, signQuery: true }, this.#own).path ?? '';
  }
}

interface Signed {
  method: string;
  names: string[];
  bucket: Bucket;
  key: Issued;
}

/**
 * Signs only the headers that the client listed, with the secret kept for its key. The target is
 * taken as it was sent, since another encoding of the same path would give another signature.
 */
function signatureOf({ raw, headers }: StorageCall, { method, names, bucket, key }: Signed) {
  const request = {
    service: 's3',
    region: bucket.s3Regiao,
    method,
    path: raw.target,
    headers: Object.fromEntries(names.map((name) => [name, headers[name] ?? ''])),
    extraHeadersToInclude: Object.fromEntries(names.map((name) => [name, true])),
  };
  return String(aws4.sign(request, key).headers?.Authorization).split('Signature=')[1];
}
