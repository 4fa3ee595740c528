import { type Services, startServices } from '../../index.ts';
import { testApplication } from '../../testing/application.ts';

let services: Services;
let zelumar: ReturnType<typeof testApplication>;

beforeAll(async () => {
  services = await startServices();
  zelumar = testApplication(services.url, 'zelumar');
});
afterAll(() => services.close());

test('a registration for notifications needs a token', async () => {
  const { token } = services.signIn('marina');
  expect((await zelumar('mensageria/inscricao', {}, token)).body.message).toMatch(/nenhum token/);
});
