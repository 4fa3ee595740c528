import { createHash } from 'node:crypto';
import aws4 from 'aws4';
import { clientKeys } from '../../data/formIds.ts';
import { call } from '../../testing/call.ts';
import { runningServices } from '../../testing/running.ts';
import { requestFormIds } from '../requests/wizard/forms.ts';
import { buckets } from './buckets.ts';
import { sampleDocuments } from './samples.ts';

const upload = '/privado/vexo/utilitarios/v1/gbe/upload';
const headers = {
  bundle: 'com.example.zelumar.operadora',
  instancia_aplicacao: '2',
  'Content-Type': 'application/json',
};

const { services } = runningServices();
afterEach(() => services.reset());

interface Change {
  method?: string;
  path?: string;
  region?: string;
  body?: string;
  headers?: Record<string, string>;
  key?: Record<string, string | undefined>;
  /** Changed after the signing. */
  later?: { body?: string; headers?: Record<string, string> };
}

async function send({ key, later, ...change }: Change) {
  const { data } = (await call(`${services.url}${upload}/credencialTemporaria`, { headers })).body;
  const { AccessKeyId: accessKeyId, SecretAccessKey: secretAccessKey, SessionToken: sessionToken } = data;
  const path = '/storage/zelumar-documentos/a.txt';
  const request = { service: 's3', region: 'sa-east-1', method: 'PUT', path, body: 'um', ...change };
  const credentials = { accessKeyId, secretAccessKey, sessionToken, ...key };
  const signed = aws4.sign({ ...request, host: `localhost:${services.port}` }, credentials);
  const sent = Object.entries({ ...signed.headers, ...later?.headers }).map(([name, value]) => [name, String(value)]);
  const body = later?.body ?? request.body;
  return call(services.url + request.path, { method: request.method, headers: Object.fromEntries(sent), body });
}

const deletion = (body: string, md5 = createHash('md5').update(body).digest('base64')): Change => ({
  method: 'POST',
  path: '/storage/zelumar-documentos?delete',
  body,
  headers: md5 ? { 'Content-MD5': md5 } : {},
});

const list = (key: string) => `<Delete><Object><Key>${key}</Key></Object></Delete>`;

test.each<[string, string | undefined, Change]>([
  ['a sound upload', undefined, {}],
  ['a sound deletion', undefined, deletion(list('a&amp;b'))],
  ['no signature', 'AccessDenied', { later: { headers: { Authorization: '' } } }],
  ['a wrong secret', 'SignatureDoesNotMatch', { key: { secretAccessKey: 'outro' } }],
  ['an unknown key', 'InvalidAccessKeyId', { key: { accessKeyId: 'OUTRA' } }],
  ['no session token', 'InvalidToken', { key: { sessionToken: undefined } }],
  ['another region', 'SignatureDoesNotMatch', { region: 'us-east-1' }],
  ["another operator's bucket", 'AccessDenied', { path: '/storage/brisalva-arquivos/a', region: 'us-east-1' }],
  ['an old signature', 'RequestTimeTooSkewed', { headers: { 'X-Amz-Date': '20200101T000000Z' } }],
  ['unsigned metadata', 'AccessDenied', { later: { headers: { 'x-amz-meta-sha256': '0' } } }],
  ['another body', 'XAmzContentSHA256Mismatch', { later: { body: 'xx' } }],
  ['a deletion without MD5', 'InvalidRequest', deletion(list('a'), '')],
  ['a deletion with a wrong MD5', 'BadDigest', deletion(list('a'), 'AAAA')],
  ['a deletion that is not escaped', 'MalformedXML', deletion(list('a&b'))],
])('the storage answers %s with the error %s', async (_, code, change) => {
  const { status, text } = await send(change);
  expect([status === 200, text.match(/<Code>(\w+)/)?.[1]]).toEqual([code === undefined, code]);
});

test('an object shows only through its own signed address, and only while that holds', async () => {
  const data = sampleDocuments(buckets.zelumar).map(({ awsFileKey }) => ({ key: awsFileKey }));
  const sign = (more = {}) =>
    call(`${services.url}${upload}/preSigning`, { method: 'POST', headers, body: { data, ...more } });
  const statusOf = async (url: string) => (await call(url)).status;

  const urls: string[] = (await sign()).body.data.map(({ url }: { url: string }) => url).reverse();
  expect(await Promise.all(urls.map(statusOf))).toEqual(data.map(() => 200));
  const forged = [urls[0].split('?')[0], urls[0].replace('amostra-1', 'amostra-3'), urls[0].replace('=900', '=9000')];
  expect(await Promise.all(forged.map(statusOf))).toEqual([403, 403, 403]);
  expect((await sign({ bucket: buckets.brisalva.s3Bucket })).status).toBe(403);

  await services.press('storage', 'expired');
  expect((await call((await sign()).body.data[0].url)).text).toContain('venceu');
});

test('a file that was sent with a form opens from the saved answers', async () => {
  const { awsFileKey, name, nameKey, mimeType } = sampleDocuments(buckets.zelumar)[0];
  const url = `${services.url}/storage/zelumar-documentos/${awsFileKey.split('/').map(encodeURIComponent).join('/')}`;
  const tipo = { value: 'Identidade', label: 'Identidade' };
  const arquivos = [{ awsFileKey, name, nameKey, mimeType, url, size: 28779 }];
  const form = `${services.url}/privado/vexo/form_builder/v1/gan/${clientKeys.zelumar}/form/${requestFormIds.zelumar.documents}`;
  const saved = await call(`${form}/data`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: { tipo, descricao: 'Frente', arquivos },
  });
  const answers = (await call(`${form}/data/${saved.body.data._id}`)).body.data.data;
  expect((await call(url)).status).toBe(403);
  expect((await call(answers.arquivos[0].url)).status).toBe(200);
});
