import { loginHints, magicLink, type Services, startServices } from './index.ts';
import { testApplication } from './testApplication.ts';
import { call } from './testCall.ts';

let services: Services;
let zelumar: ReturnType<typeof testApplication>;
let brisalva: ReturnType<typeof testApplication>;

beforeAll(async () => {
  services = await startServices();
  zelumar = testApplication(services.url, 'zelumar');
  brisalva = testApplication(services.url, 'brisalva');
});
afterAll(() => services.close());

test('each operator lets its members in by what its form asks for, and tells the others why not', async () => {
  const enter = async (application: typeof zelumar, body: object) => {
    const answer = await application('acesso/login', body);
    return [answer.status, answer.body.message ?? answer.body.data.usuarioLogado.chaveUnica];
  };
  expect(await enter(zelumar, { login: '41010000187', senha: 'mar12345' })).toEqual([200, '4101-0001']);
  expect(await enter(zelumar, { login: '7788120001', senha: 'mar12345' })).toEqual([200, '4101-0001']);
  expect(await enter(brisalva, { cpf: '42020000130', senha: 'selma12345' })).toEqual([200, '4202-0001']);
  expect(await enter(zelumar, { login: '7788120001', senha: 'outra' })).toEqual([
    401,
    expect.stringMatching(/conferem/),
  ]);
  expect(await enter(brisalva, { cpf: '41010000187', senha: 'mar12345' })).toEqual([401, expect.any(String)]);
  expect(await enter(zelumar, { cpf: '41010000187', senha: 'mar12345' })).toEqual([
    400,
    expect.stringMatching(/"cpf"/),
  ]);
  expect(await enter(zelumar, { login: '41010000934', senha: 'rui12345' })).toEqual([
    403,
    expect.stringMatching(/bloqueado.+"Recuperar senha"/),
  ]);
  expect(await enter(zelumar, { login: '41010001078', senha: 'odete12345' })).toEqual([
    403,
    expect.stringMatching(/inativo/),
  ]);
});

test('the first access gives a password and logs in, once', async () => {
  const senha = 'maresia1';
  const answers = {
    cpf: '41010001159',
    nascimento: '1995-10-05',
    celular: '48900000000',
    email: 'o@correio.example',
    senha,
    confirmarSenha: senha,
  };
  expect((await zelumar('acesso/primeiroAcesso', { ...answers, nascimento: '1995-10-06' })).status).toBe(404);
  const first = await zelumar('acesso/primeiroAcesso', answers);
  expect(first.body.data).toMatchObject({ token: expect.any(String), usuarioLogado: { login: 'otavio' } });
  expect((await zelumar('acesso/primeiroAcesso', answers)).status).toBe(409);
  expect((await zelumar('acesso/login', { login: answers.cpf, senha })).status).toBe(200);
});

test('a session ends with the logout, or when the server ends it', async () => {
  const marina = services.signIn('marina').token;
  expect((await zelumar('acesso/logout', {}, marina)).status).toBe(200);
  expect((await zelumar('acesso/logout', {}, marina)).status).toBe(401);

  const livia = services.signIn('livia').token;
  const ask = async () => (await zelumar('grupoFamiliar', { idFuncionalidade: '14' }, livia)).status;
  for (let times = 0; times < 5; times++) expect(await ask()).toBe(200);
  expect(await ask()).toBe(401);
});

test('a relogin is announced on later answers until its data are fetched', async () => {
  const { token, usuarioLogado } = services.signIn('marina');
  const relogin = { urlBase: 'acesso', path: '/relogin', metodo: 'POST' };
  const ask = (rota: object, chaveUnica = usuarioLogado?.chaveUnica) =>
    zelumar('acesso/solicitaRelogin', { rota, payload: { chaveUnica } }, token);
  const announced = async () => (await zelumar('banners', {}, token)).headers.relogindisponivel;

  expect((await ask({ ...relogin, path: '/login' })).status).toBe(400);
  expect((await ask(relogin, '4101-0002')).status).toBe(400);
  expect(await announced()).toBeUndefined();
  expect((await ask(relogin)).headers.relogindisponivel).toBeUndefined();
  expect(await announced()).toBe('1');
  const renewed = await zelumar('acesso/dadosRelogin', {}, token);
  expect(renewed.body.data.usuarioLogado.chaveUnica).toBe(usuarioLogado?.chaveUnica);
  expect(renewed.body.data.token).not.toBe(token);
  expect(await announced()).toBeUndefined();
});

test('a biometric token logs in on its own device, once, and brings the next one', async () => {
  const deviceId = '7d0a1c52-93f4-4b1e-8a6d-0f5b3e2c9a71';
  const other = '7d0a1c52-93f4-4b1e-8a6d-0f5b3e2c9a72';
  const { token: session } = services.signIn('marina');
  const { token } = (await zelumar('gerarTokenBiometria', { deviceId }, session)).body.data;
  const refusal = { critical: [{ code: 'ERR_INVALID_TOKEN' }] };
  const validate = async (body: object, application = zelumar) =>
    (await application('validarTokenBiometria', body)).body;

  expect(await validate({ deviceId: other, token })).toMatchObject(refusal);
  expect(await validate({ deviceId, token }, brisalva)).toMatchObject(refusal);
  expect(await validate({ deviceId, token: session })).toMatchObject(refusal);
  const { data } = await validate({ deviceId, token });
  expect((await zelumar('grupoFamiliar', { idFuncionalidade: '14' }, data.usuarioLogado.token)).status).toBe(200);
  expect(await validate({ deviceId, token })).toMatchObject(refusal);
  expect((await zelumar('invalidaTokenBiometria', { deviceId, token: data.token }, session)).status).toBe(200);
  expect(await validate({ deviceId, token: data.token })).toMatchObject(refusal);
});

test('a magic link logs its member in, at their own operator', async () => {
  const code = magicLink('selma', 'brisalva.localhost:8081').split('/app/magicLink/')[1];
  const { tokenHash, chaveUnica } = JSON.parse(Buffer.from(code, 'base64').toString('utf8'));
  const { body } = await brisalva('validarMagicLink', { token: tokenHash });
  expect(body.data.usuarioLogado).toMatchObject({ token: expect.any(String), usuarioLogado: { chaveUnica } });
  expect((await zelumar('validarMagicLink', { token: tokenHash })).status).toBe(403);
  expect((await brisalva('validarMagicLink', { token: `${tokenHash}x` })).status).toBe(403);
});

test('every card that a member has comes with its model and pictures', async () => {
  const { beneficiarios = [] } = services.signIn('marina');
  const modelos = beneficiarios.map(({ cartao }) => cartao?.modeloCartao);
  const { body } = await zelumar('obterModelosCartaoVirtual', { modelos });
  expect(body.map(({ modelo }: { modelo: string }) => modelo)).toEqual(['901', '902']);
  const pictures = [
    body[0].cartaoVirtual.frente.background,
    beneficiarios[0].cartao?.cartaoRavinel?.urlLogoParceiroVerso,
  ];
  for (const picture of pictures) expect((await call(picture)).type).toBe('image/png');
});

test('a registration for notifications needs a token, a log record must have none', async () => {
  const { token } = services.signIn('marina');
  expect((await zelumar('mensageria/inscricao', {}, token)).body.message).toMatch(/nenhum token/);
  const record = { idOperadora: '4101', headers: [], timestamp: '2026-12-01T10:00:00.000Z', origem: 'appMobile' };
  const log = async (payload: object) => (await zelumar('registraLogAnon', { ...record, payload })).status;
  expect(await log({ response: { token } })).toBe(400);
  expect(await log({ requestBody: { senha: 'mar12345' } })).toBe(400);
  expect(await log({ response: {} })).toBe(200);
});

test('the staff of an operator choose among their applications', async () => {
  const platform = `${services.url}/privado/vexo/painel_publico/v1`;
  const headers = { instancia_aplicacao: '1', 'Content-Type': 'application/json' };
  const enter = async (senha: string) =>
    (
      await call(`${platform}/gan/login`, {
        method: 'POST',
        headers,
        body: { operadora: '4101', login: 'joana@zelumar.example', senha },
      })
    ).body;
  expect(await enter('outra')).toEqual({ status: false, message: expect.any(String) });
  const authorization = (await enter('sand12345')).data.token;
  const { body } = await call(`${platform}/gpu/aplicacoes`, { headers: { ...headers, authorization } });
  expect(body.data.map(({ bundle_mobile: bundle }: { bundle_mobile: string }) => bundle)).toEqual([
    'com.example.zelumar.operadora',
    'com.example.brisalva.operadora',
  ]);
  expect((await call(`${platform}/gpu/aplicacoes`, { headers: { ...headers, authorization: 'x' } })).status).toBe(401);
});

test('every login that the terminal shows works', async () => {
  const [, ofBrisalva] = loginHints('localhost:8081');
  for (const line of ofBrisalva.lines.slice(0, -1)) {
    const [cpf, senha] = line.split(/ +/);
    expect((await brisalva('acesso/login', { cpf, senha })).status).toBe(200);
  }
});
