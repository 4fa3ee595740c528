import { type Services, startServices } from '../../index.ts';
import { testApplication } from '../../testing/application.ts';

let services: Services;
beforeAll(async () => {
  services = await startServices();
});
afterAll(() => services.close());

test.each([
  ['checkin', 'marina', { postId: '101' }, /nenhum evento/],
  ['checkin', 'heloisa', { postId: '501' }, /cooperado/],
  ['checkin', 'marina', { postId: '501', chaveCooperado: 'COOP-0417' }, /cooperado/],
  ['confirmaPresenca', 'marina', { postId: 505 }, /encerradas/],
  ['confirmaPresenca', '', { postId: 202 }, /Entre na sua conta/],
])('%s of "%s" with %j is refused', async (path, login, body, fault) => {
  const token = login ? services.signIn(login).token : undefined;
  const answer = await testApplication(services.url, 'zelumar')(`cms/eventos/${path}`, body, token);
  expect(answer.body.message).toMatch(fault);
});
