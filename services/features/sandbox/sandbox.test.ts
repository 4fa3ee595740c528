/*
 * Calls the running services over HTTP and follows a staff login from a wrong password, through
 * the right one, to the list of applications.
 */
import { call } from '../../testing/call.ts';
import { runningServices } from '../../testing/running.ts';

const { services } = runningServices();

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
  // A refused login is told by the body, not by the status.
  expect(await enter('outra')).toEqual({ status: false, message: expect.any(String) });
  const authorization = (await enter('sand12345')).data.token;
  const { body } = await call(`${platform}/gpu/aplicacoes`, { headers: { ...headers, authorization } });
  // The comparison includes the order, which is that of the operators' list, because filtering and
  // mapping keep it.
  expect(body.data.map(({ bundle_mobile: bundle }: { bundle_mobile: string }) => bundle)).toEqual([
    'com.example.zelumar.operadora',
    'com.example.brisalva.operadora',
  ]);
  expect((await call(`${platform}/gpu/aplicacoes`, { headers: { ...headers, authorization: 'x' } })).status).toBe(401);
});
