import { type Services, startServices } from './index.ts';
import { testApplication } from './testApplication.ts';

let services: Services;
let zelumar: ReturnType<typeof testApplication>;
let brisalva: ReturnType<typeof testApplication>;

beforeAll(async () => {
  services = await startServices();
  zelumar = testApplication(services.url, 'zelumar');
  brisalva = testApplication(services.url, 'brisalva');
});
afterAll(() => services.close());

test('each operator lets its members in by what its form asks for', async () => {
  const marina = { senha: 'mar12345' };
  const attempts = [
    await zelumar('acesso/login', { ...marina, login: '41010000187' }),
    await zelumar('acesso/login', { ...marina, login: '7788120001' }),
    await zelumar('acesso/login', { login: '7788120001', senha: 'outra' }),
    await zelumar('acesso/login', { ...marina, cpf: '41010000187' }),
    await brisalva('acesso/login', { cpf: '42020000130', senha: 'selma12345' }),
    await brisalva('acesso/login', { ...marina, cpf: '41010000187' }),
  ];
  expect(attempts.map(({ status }) => status)).toEqual([200, 200, 401, 400, 200, 401]);
  expect(attempts[1].body.data).toMatchObject({
    token: expect.any(String),
    usuarioLogado: { chaveUnica: '4101-0001' },
  });
});

test('a logout ends the session', async () => {
  const { token } = services.signIn('marina');
  expect((await zelumar('acesso/logout', {}, token)).status).toBe(200);
  expect((await zelumar('acesso/logout', {}, token)).status).toBe(401);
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
