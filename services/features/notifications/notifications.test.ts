/*
 * Expects a signed-in member's registration that brings no push token to be answered with a
 * message saying so.
 */
import { runningServices } from '../../testing/running.ts';

const { services, zelumar } = runningServices();

test('a registration for notifications needs a token', async () => {
  const { token } = services.signIn('marina');
  expect((await zelumar('mensageria/inscricao', {}, token)).body.message).toMatch(/nenhum token/);
});
