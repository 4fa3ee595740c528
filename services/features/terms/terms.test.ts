/*
 * Checks through the routes that an acceptance is kept by member and tied to the current version.
 */
import { runningServices } from '../../testing/running.ts';

const { services, zelumar } = runningServices();

test('a member accepts the terms; a new session remembers it, another member is asked anew', async () => {
  const ask = async (login: string) => {
    // Signs in anew for each question, so a remembered answer can't hang on one session.
    const token = services.signIn(login).token;
    const answer = await zelumar('termosUsoVerificarAceite', { id_termo_uso_plat: '1201' }, token);
    return answer.body.data.aceito;
  };
  const { body } = await zelumar('termosUsoUltimoValido', { id_termo_uso_plat: '1201' });
  const { id_termo_uso, versao } = body.data;
  expect(await ask('marina')).toBe(false);
  const accept = (version: string) =>
    zelumar(
      'termosUsoConfirmarAceite',
      { id_termo_uso_plat: '1201', id_termo_uso, versao: version, aceito: true },
      services.signIn('marina').token,
    );
  // The refused attempt must come first: after a valid acceptance it would show less.
  expect((await accept('0.1')).status).toBe(409);
  await accept(versao);
  expect([await ask('marina'), await ask('teo')]).toEqual([true, false]);
});
