/*
 * Checks the authorisation and the camera permission over requests to running services, which the
 * cases share.
 */
import { runningServices } from '../../testing/running.ts';

const { services, zelumar } = runningServices();

test.each([
  ['a link gives the id as text', '7301', 200, true],
  ['the plan does not cover it', 7304, 200, false],
  ['there is no such check', 7305, 405, undefined],
  ["it is another operator's", 5403, 404, undefined],
])('the authorisation when %s', async (_, idAgenda, status, autorizado) => {
  // A 404 or 405 is expected to bring no `data.autorizado`, hence the optional access and the
  // undefined in the table.
  const answer = await zelumar('obterAutorizacaoTeleconsulta', { idAgenda }, services.signIn('marina').token);
  expect([answer.status, answer.body.data?.autorizado]).toEqual([status, autorizado]);
});

test.each([
  ['marina', true, ['appInstalado', 'push']],
  ['marina', false, ['appInstalado', 'push', 'audioVideo']],
  ['teo', true, ['appInstalado', 'push', 'audioVideo']],
])('when %s reports the camera, and the microphone as %s, Marina has %j pending', async (login, microphone, left) => {
  // Puts the pending items back before each row, since an earlier row may have settled one. The
  // rows show that audio and video are settled by both permissions together, and by Marina's own
  // report, not Teo's.
  await services.press('pending', 'flag', { idAgenda: '5301' });
  await zelumar('permissaoMeeting', { microphone, camera: true }, services.signIn(login).token);
  const { body } = await zelumar('kxHub/consultas/detalhe', { idAgenda: 5301 }, services.signIn('marina').token);
  expect(body.data.meeting.responsavelAtendimento.pendencias).toEqual(left.map((tipo) => ({ tipo })));
});
