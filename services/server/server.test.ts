/*
 * Runs the services and calls them over HTTP as an application would. The tests follow an
 * operator's configuration to its pictures, provoke refusals, try a token at the wrong operator,
 * make a route fail on purpose and check what the control page reveals. `post` and `envelope`
 * build a call that passes the checks, and each test changes only the part it is about. The tests
 * share the services, so settings are undone after each one, but the calls received so far stay
 * listed.
 */
import { call } from '../testing/call.ts';
import { runningServices } from '../testing/running.ts';

const bundle = 'com.example.zelumar.operadora';
const headers = { kxhash: 'zl-7f3a91c2', bundle, instancia_aplicacao: '2', 'Content-Type': 'application/json' };
const setup = '/privado/vexo/serverless/v1/setup';

/**
 * `app` is spread last, so a test can replace a single fact, such as `sandbox`, and keep the rest
 * valid.
 */
const envelope = (negocio: unknown, app = {}) => ({
  sistema: {
    app: {
      bundle,
      canal: 'appMobile',
      versao: '16.9.2',
      versaoConfigurador: '38',
      idFuncionalidade: '',
      sandbox: false,
      ...app,
    },
    dispositivo: { plataforma: 'ios', versaoPlataforma: '19' },
    localidade: {},
    token: { push: 'p' },
  },
  negocio,
});

const { services } = runningServices();
// Without this, a mode set without a count, or by the control page, could reach into the next
// test.
afterEach(() => services.reset());

/**
 * `more` comes last and overwrites the usual headers. An empty text, as in `{ kxhash: '' }`, is
 * treated like a header that wasn't sent.
 */
const post = (path: string, body: unknown, more = {}) =>
  call(services.url + path, { method: 'POST', headers: { ...headers, ...more }, body });

test.each([
  ['com.example.zelumar', 'com.example.zelumar.operadora'],
  ['com.example.brisalva', 'com.example.brisalva.operadora'],
])('%s finds its operator, configuration, colours and pictures', async (own, operator) => {
  const facts = 'appVersao=16.9.2&plataforma=ios';
  const get = (path: string, sent: string) =>
    call(services.url + path, { headers: { bundle: sent, instancia_aplicacao: '2', canal_atendimento: 'appMobile' } });

  // This first call carries the application's own bundle. Its answer names the operator's bundle,
  // which all later calls use.
  const found = await get(`/privado/vexo/serverless/v1/bundleConfig?bundleAplicacao=${own}&${facts}`, own);
  expect(found.body).toEqual({ bundleConfiguracao: operator });

  const { body: config } = await get(`${setup}?bundle=${operator}&${facts}`, operator);
  expect(config.aplicacao.bundle).toBe(operator);
  expect(config.configuracaoAcesso.login.ativo).toBe(true);

  const { body: bills } = await get(`${setup}/funcionalidade?bundle=${operator}&versao=1&funcionalidade=14`, operator);
  expect(bills).toMatchObject({ idFuncionalidade: '14', rotas: { lista: { urlBase: 'kxHub' } } });

  const { body: scheme } = await get(`${setup}/esquemaCor?bundle=${operator}&versao=1&esquemaCor=`, operator);
  // Address, method and `kxhash` come from the configuration just read, so this fails if the
  // configuration leads to a route that doesn't exist or refuses its own hash.
  const banners = await call(config.aplicacao.rotas.banners.rota, {
    method: config.aplicacao.rotas.banners.metodo,
    headers: { ...headers, bundle: operator, kxhash: config.aplicacao.kxhash },
    body: envelope({}, { bundle: operator }),
  });
  // A dashboard icon may be missing or be something other than a full address, so only those with
  // `://` are fetched.
  const pictures: string[] = [
    ...Object.values<string>(scheme.imagensMobile),
    ...banners.body.data.map((banner: { url_imagem: string }) => banner.url_imagem),
    ...config.dashBoard
      .map((entry: { icone?: string }) => entry.icone)
      .filter((icon?: string) => icon?.includes('://')),
  ];
  for (const address of pictures) {
    const picture = await call(address);
    // The address is part of the comparison so that a failure tells which picture is broken.
    expect([address, picture.status, picture.type]).toEqual([
      address,
      200,
      expect.stringMatching(/^image\/(png|svg\+xml)$/),
    ]);
  }
});

// Each row spoils one thing and names the words that the refusal must contain, so that a call
// refused for some other reason doesn't pass.
test.each([
  ['a wrong method', () => call(`${services.url}/hub/banners`, { headers }), /aceita POST, não GET/],
  ['a missing header', () => post('/hub/banners', envelope({}), { kxhash: '' }), /"kxhash" não foi enviado/],
  [
    'another configuration',
    () => post('/hub/banners', envelope({}), { kxhash: 'old' }),
    /"kxhash" não é o da configuração/,
  ],
  [
    'an instance that does not exist',
    () => post('/hub/banners', envelope({}), { instancia_aplicacao: '3' }),
    /"1" ou "2"/,
  ],
  ['a missing envelope', () => post('/hub/banners', {}), /não tem o campo "sistema"/],
  ['an unwanted envelope', () => post('/hub/registraLog', envelope({})), /campo desconhecido "sistema"/],
  [
    'an unknown field',
    () => post('/hub/registraAcesso', envelope({ idContexto: 1, idRegistro: 2, id: 3 })),
    /desconhecido "id"/,
  ],
  [
    'a field of another kind',
    () => post('/hub/banners', envelope({}, { sandbox: 'false' })),
    /"sistema.app.sandbox" deve ser verdadeiro/,
  ],
  ['a sandbox that says otherwise', () => post('/hub/banners', envelope({}, { sandbox: true })), /sobre o sandbox/],
  [
    'a member call of a visitor',
    () => post('/hub/grupoFamiliar', envelope({ idFuncionalidade: '3' })),
    /"Authorization"/,
  ],
  ['a body that is not JSON', () => post('/hub/banners', '{"sistema":'), /deve ser um objeto/],
])('refuses %s and says so', async (_what, send, message) => {
  const { status, body } = await send();
  expect([status, body]).toEqual([400, { message: expect.stringMatching(message) }]);
});

test('a token is refused at another operator', async () => {
  const ask = (login: string) =>
    post('/hub/grupoFamiliar', envelope({ idFuncionalidade: '14' }), { Authorization: services.signIn(login).token });
  // Both calls carry the same bundle and body, so only the token makes the difference: 401 for one
  // login, and for the other two contracts with three people and one.
  expect((await ask('selma')).status).toBe(401);
  const { body } = await ask('marina');
  const people = body.data.contratos.map((contract: { beneficiarios: unknown[] }) => contract.beneficiarios.length);
  expect(people).toEqual([3, 1]);
});

test('routes fail as they are told to, for as long as they are told to', async () => {
  const ask = () => post('/hub/banners', envelope({}));
  services.set('banners', 'errorPage', 1);
  expect(await ask()).toMatchObject({ status: 500, type: expect.stringContaining('text/html') });
  // Without a count the mode stays until another is set, which the next `set` does.
  services.set('banners', { status: 503, body: { message: 'Volte mais tarde.' } });
  expect(await ask()).toMatchObject({ status: 503, body: { message: 'Volte mais tarde.' } });
  services.set('banners', { headers: { relogindisponivel: '1' } }, 1);
  expect(await ask()).toMatchObject({
    status: 200,
    headers: { relogindisponivel: '1' },
    body: { data: expect.any(Array) },
  });
  services.set('banners', 'down', 1);
  // The connection is cut, so the call rejects instead of giving a status. That uses up the count
  // of 1, and the next call succeeds.
  await expect(ask()).rejects.toThrow();
  expect((await ask()).status).toBe(200);
  // Calls of earlier tests are still in the list, hence only the last five. The 0 stands for the
  // call that got no answer.
  expect(
    services
      .received('banners')
      .slice(-5)
      .map(({ status }) => status),
  ).toEqual([500, 503, 200, 0, 200]);
});

test('the control page sets a route and shows calls without what people typed', async () => {
  await call(`${services.url}/control`, { method: 'POST', body: { route: 'banners', mode: 'unauthorized' } });
  expect((await post('/hub/banners', envelope({}))).status).toBe(401);
  await post('/hub/banners?senha=segredo1', { senha: 'segredo2' }, { Authorization: 'segredo3' });
  const { text } = await call(`${services.url}/control`);
  // Shows that the refused call is on the page at all; otherwise the next check would pass on an
  // empty list.
  expect(text).toContain('"status":400');
  expect(text).not.toContain('segredo');
});
