/*
 * Offers the routes around an upload: one issues a temporary credential, one signs addresses for a
 * list of keys, and one takes the application's log entries. Each first goes through `bucketOf`,
 * which refuses an unknown operator or a session that is no longer valid. Credentials and
 * addresses come from the shared `Signatures`, the same object that the storage must check them
 * with.
 */
import { type Call, Refusal, type Route, route } from '../../server/route.ts';
import { findFault, isRecord } from '../../server/shape.ts';
import { holdsSecret } from '../../server/tokens.ts';
import { type Bucket, buckets } from './buckets.ts';
import type { Signatures } from './signature.ts';
import type { Switches } from './switches.ts';

const upload = '/privado/vexo/utilitarios/v1/gbe/upload';
const headers = { bundle: [], instancia_aplicacao: ['1', '2'], 'Content-Type': ['application/json'] };

/** The caller's bucket. A visitor sends no token, but one that is sent must be valid. */
function bucketOf({ operator, member, headers }: Pick<Call, 'operator' | 'member' | 'headers'>): Bucket {
  if (!operator) throw new Refusal(400, 'O bundle do cabeçalho não é de nenhuma operadora.');
  // A token that was sent but led to no member is refused, so an ended session isn't mistaken for
  // a visitor.
  if (headers.authorization && !member) throw new Refusal(401, 'Sua sessão terminou. Entre novamente.');
  return buckets[operator.key];
}

function readKey(entry: unknown): string {
  const fault = findFault(entry, { key: 'text' }, 'Um item de "data"');
  // `isRecord` is there for the compiler, which can't tell from the absence of a fault that
  // `entry` has a `key`.
  if (fault || !isRecord(entry)) throw new Refusal(400, fault ?? '');
  return String(entry.key);
}

/**
 * A name that ends in `?` may be left out; the others are required.
 */
const log = {
  'idOperadora?': 'id',
  headers: 'list',
  timestamp: 'text',
  origem: 'text',
  categoria: 'text',
  subcategoria: 'text',
  payload: {
    key: 'text',
    fileKey: 'text',
    'fileName?': 'text',
    'uri?': 'text',
    'mimeType?': 'text',
    'size?': 'number',
    'ext?': 'text',
    errorCode: 'number',
    type: 'text',
    errorData: 'any',
    'chaveUnica?': 'text',
    plataforma: 'text',
    versaoPlataforma: 'id',
  },
} as const;

/** The upload service and its log. */
export const uploadRoutes = (signatures: Signatures, switches: Switches): Route[] => [
  route({
    name: 'credencialTemporaria',
    path: `${upload}/credencialTemporaria`,
    headers: { bundle: [] },
    handle: (call) => ({ data: signatures.issue(bucketOf(call)) }),
  }),
  route({
    name: 'preSigning',
    method: 'POST',
    path: `${upload}/preSigning`,
    headers,
    body: { 'bucket?': 'text', 'tempoExpiracaoS?': 'number', data: 'list' },
    handle: (call) => {
      const own = bucketOf(call);
      const { bucket = own.s3Bucket, tempoExpiracaoS: seconds = 900, data } = call.payload;
      // Naming the bucket is optional, but a caller can't name that of another operator.
      if (bucket !== own.s3Bucket) throw new Refusal(403, 'O bucket não é desta operadora.');
      // With the fault on and 900 seconds, the address starts 960 seconds ago and so ended a
      // minute ago. Its signature is still right, so the storage refuses it for its age alone.
      const since = Date.now() - (switches.expired ? 1000 * (seconds + 60) : 0);
      const sign = (key: string) => {
        // Encodes each segment by itself, because the slashes between them must remain slashes in
        // the path.
        const path = `/storage/${bucket}/${key.split('/').map(encodeURIComponent).join('/')}`;
        return { key, url: call.url + signatures.presign(call.headers.host ?? '', path, own, { since, seconds }) };
      };
      // In another order than requested: the application must find each address by its key.
      return { data: data.map(readKey).map(sign).reverse() };
    },
  }),
  route({
    name: 'logUpload',
    method: 'POST',
    path: '/privado/vexo/log/v1/gbe/log',
    headers,
    body: log,
    handle: (call) => {
      // Called only for its refusals; the bucket isn't needed.
      bucketOf(call);
      // Searching the whole entry as text also covers `errorData`, which may have any shape.
      const text = JSON.stringify(call.payload);
      if (holdsSecret(text) || signatures.isQuotedIn(text))
        throw new Refusal(400, 'O registro leva um token ou uma credencial.');
      return { data: {} };
    },
  }),
];
