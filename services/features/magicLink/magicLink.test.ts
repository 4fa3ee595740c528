import { magicLink } from '../../index.ts';
import { runningServices } from '../../testing/running.ts';

const { zelumar, brisalva } = runningServices();

test('a magic link logs its member in, at their own operator', async () => {
  const code = magicLink('selma', 'brisalva.localhost:8081').split('/app/magicLink/')[1];
  const { tokenHash, chaveUnica } = JSON.parse(Buffer.from(code, 'base64').toString('utf8'));
  const { body } = await brisalva('validarMagicLink', { token: tokenHash });
  expect(body.data.usuarioLogado).toMatchObject({ token: expect.any(String), usuarioLogado: { chaveUnica } });
  expect((await zelumar('validarMagicLink', { token: tokenHash })).status).toBe(403);
  expect((await brisalva('validarMagicLink', { token: `${tokenHash}x` })).status).toBe(403);
});
