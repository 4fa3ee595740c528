/*
 * Sends confirmations and check-ins that must fail, because the event is unknown or over, the
 * cooperado's data don't fit the profile, or nobody is signed in, and matches each refusal's
 * message.
 */
import { runningServices } from '../../testing/running.ts';

const { services, zelumar } = runningServices();

test.each([
  ['checkin', 'marina', { postId: '101' }, /nenhum evento/],
  ['checkin', 'heloisa', { postId: '501' }, /cooperado/],
  ['checkin', 'marina', { postId: '501', chaveCooperado: 'COOP-0417' }, /cooperado/],
  ['confirmaPresenca', 'marina', { postId: 505 }, /encerradas/],
  ['confirmaPresenca', '', { postId: 202 }, /Entre na sua conta/],
])('%s of "%s" with %j is refused', async (path, login, body, fault) => {
  const token = login ? services.signIn(login).token : undefined;
  const answer = await zelumar(`cms/eventos/${path}`, body, token);
  expect(answer.body.message).toMatch(fault);
});
