/*
 * Runs both clients against a real HTTP server on this machine, so the requests are checked as
 * they arrive. A test puts the next reply in `answer`, calls a client, and then compares its
 * result or what the server noted in `received`. Both variables are shared, so `answer` must be
 * set before the call and requests must be awaited one by one.
 */
import { createServer, type IncomingHttpHeaders } from 'node:http';
import type { AddressInfo } from 'node:net';
import { build } from '../src/platform/build';
import { Conectividade, Configurador } from '.';

/** Without an answer the connection breaks. */
let answer: [status: number, body: unknown] | undefined;
/**
 * Overwritten by each request, so a test sees only the latest one.
 */
let received: { path: string; query: object; headers: IncomingHttpHeaders; body: string };
let url: string;

const server = createServer(async (request, response) => {
  let body = '';
  // The body is read to its end before the reply goes out, so `received` is complete once the
  // client has its answer.
  for await (const part of request) body += part;
  const [path, query] = (request.url ?? '').split('?');
  received = { path, query: Object.fromEntries(new URLSearchParams(query)), headers: request.headers, body };
  if (!answer) return response.destroy();
  const [status, reply] = answer;
  // A text goes out as it is, which lets a test send something that isn't JSON, such as "<html>".
  response.writeHead(status).end(typeof reply === 'string' ? reply : JSON.stringify(reply));
});
beforeAll(async () => {
  // Port 0 lets the system choose a free port. It is known only once the server listens, hence the
  // wait before `address()`.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  url = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  // The environment "development" used below takes the testing host. `Configurador` reads it in
  // its constructor, so this must come before any client is created.
  build.settings.environments.testing.apiHost = url;
});
afterAll(() => server.close());

describe('Conectividade', () => {
  const app = { bundle: 'com.example', versao: '2.1', versaoConfigurador: 7 };
  const dispositivo = { plataforma: 'android', versaoPlataforma: '16' };

  test('describes the caller with the given values, and replaces a description in the body', async () => {
    answer = [200, {}];
    // The zero latitude and the empty browser are dropped, so the first body expected below has
    // neither `localidade` nor `navegador`.
    const client = new Conectividade({ ...app, ...dispositivo, latitude: 0, navegador: '' });
    const send = async () => {
      await client.doRequest({ method: 'POST', url, headers: { canal: '3' }, body: { id: 1, sistema: 'outro' } });
      return JSON.parse(received.body);
    };
    expect(await send()).toEqual({ id: 1, sistema: { app, dispositivo } });
    expect(received.headers.canal).toBe('3');

    // The empty `versaoPlataforma` must leave "16" in place, while 8 replaces 7. The second update
    // adds `voip` without losing `push`.
    client.updateConfig({ push: 'p1', longitude: -48.5, versaoConfigurador: 8, versaoPlataforma: '' });
    client.updateConfig({ voip: 'v1' });
    expect((await send()).sistema).toEqual({
      app: { ...app, versaoConfigurador: 8 },
      dispositivo,
      localidade: { longitude: -48.5 },
      token: { push: 'p1', voip: 'v1' },
    });
  });

  // The page "<html>" has no `message` field, so the text for 404 is expected; the 500 brings its
  // own, which goes first.
  test.each<[typeof answer, object]>([
    [[200, { id: 1 }], { status: true, data: { id: 1 } }],
    [[201, {}], { status: false, message: 'Requisição realizada com sucesso.' }],
    [[404, '<html>'], { status: false, message: 'Requisição solicitada não pode ser encontrada.' }],
    [[500, { message: 'Em manutenção.' }], { status: false, message: 'Em manutenção.' }],
    [undefined, { status: false, message: expect.stringContaining('erro inesperado') }],
  ])('reads the answer %j', async (given, expected) => {
    answer = given;
    expect(await new Conectividade({ ...app, ...dispositivo }).doRequest({ method: 'POST', url })).toEqual(expected);
  });
});

describe('Configurador', () => {
  const settings = { platform: 'web', platformVersion: '1', appVersion: '2.1', instanciaAplicacao: 2 };
  // A new client for each use, because a client remembers the bundle and version it is answered.
  const create = () => new Configurador({ ...settings, bundleWeb: 'portal.example', env: 'development' });
  // Numbers arrive as text in a query. There is no `versao` here, since no configuration has been
  // fetched yet.
  const always = { plataforma: 'web', plataformaVersion: '1', appVersion: '2.1' };
  const setup = '/privado/vexo/serverless/v1/setup';

  test.each([
    ['getFuncionalidade', `${setup}/funcionalidade`, { funcionalidade: '9' }],
    ['getEsquemaCor', `${setup}/esquemaCor`, { esquemaCor: '9' }],
    ['getTemplateSolicitacao', `${setup}/template`, { idTemplate: '9' }],
    ['getTemplatePesquisa', '/privado/vexo/ocorrencia/v1/gan/setup/pesquisa', { pesquisa_envio_id: '9' }],
    ['validateOrigemPlataforma', `${setup}/origem`, { tipo: '1', refererParent: 'portal.example' }],
    [
      'validateOrigemFuncionalidade',
      `${setup}/origem`,
      { tipo: '2', funcionalidade: '9', refererParent: 'portal.example' },
    ],
  ] as const)('%s asks %s', async (operation, path, extra) => {
    answer = [200, {}];
    // Each operation is given 9, but `validateOrigemPlataforma` takes no argument, so its row
    // expects only `tipo`. `refererParent` appears just in the rows with a `tipo`.
    await create()[operation](9);
    expect([received.path, received.query]).toEqual([path, { ...always, bundleweb: 'portal.example', ...extra }]);
  });

  test('later calls send the bundle and the version from earlier answers', async () => {
    const client = create();
    answer = [200, { bundle: 'com.example' }];
    await client.validateOrigemPlataforma();
    answer = [200, { aplicacao: { versao: 12 } }];
    await client.getConfig(3);
    expect(received.headers).toMatchObject({
      canal_atendimento: '3',
      instancia_aplicacao: '2',
      'content-type': 'application/json',
    });
    // The first `getConfig` could not send version 12, as it learned it from its own answer; this
    // second one does. The learned bundle now takes the place of `bundleweb`, and without a
    // channel its header is left out.
    await client.getConfig();
    expect(received.query).toEqual({ ...always, bundle: 'com.example', versao: '12' });
    expect(received.headers).not.toHaveProperty('canal_atendimento');
  });

  // A reply that isn't an object adds no fields, so the 502 leaves the status alone. A broken
  // connection has no status to report and gives undefined.
  test.each<[typeof answer, object | undefined]>([
    [[403, { message: 'Origem recusada.' }], { message: 'Origem recusada.', statusCode: 403 }],
    [[502, '<html>'], { statusCode: 502 }],
    [undefined, undefined],
  ])('reads the failure %j', async (given, expected) => {
    answer = given;
    expect(await create().getConfig()).toEqual(expected);
  });

  test('refuses an unknown environment', () => {
    // The constructor itself throws, before any request, so it has to run inside a function.
    expect(() => new Configurador({ env: 'homolog' })).toThrow('homolog');
  });
});
