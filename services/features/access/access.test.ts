import { loginHints } from '../../index.ts';
import { runningServices } from '../../testing/running.ts';

const { services, zelumar, brisalva } = runningServices();

test('each operator accepts the login that its form asks for, and says why it refuses any other', async () => {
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

  const selma = services.signIn('selma').token;
  const askAtBrisalva = async () => (await brisalva('grupoFamiliar', { idFuncionalidade: '14' }, selma)).status;
  expect(await askAtBrisalva()).toBe(200);
  await services.press('sessions', 'end');
  expect(await askAtBrisalva()).toBe(401);
});

test('a relogin is announced in every answer until the application has fetched the new data', async () => {
  const { token, usuarioLogado } = services.signIn('marina');
  const relogin = { urlBase: 'relogin', path: '', metodo: 'POST' };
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

test('every login that the terminal lists works, except those that it marks as closed', async () => {
  const [ofZelumar, ofBrisalva] = loginHints('localhost:8081');
  const enter = (application: typeof zelumar, idField: string, lines: string[]) =>
    lines.slice(0, -1).map(async (line) => {
      const [name, cpf, senha] = line.split(/ +/);
      return { name, status: (await application('acesso/login', { [idField]: cpf, senha })).status };
    });
  const logins = [...enter(zelumar, 'login', ofZelumar.lines), ...enter(brisalva, 'cpf', ofBrisalva.lines)];
  expect((await Promise.all(logins)).filter(({ status }) => status !== 200)).toEqual([
    { name: 'Rui', status: 403 },
    { name: 'Odete', status: 403 },
    { name: 'Otávio', status: 401 },
  ]);
});
