import { runningServices } from '../../testing/running.ts';

const { services, zelumar } = runningServices();

test.each([
  ['a link gives the id as text', '7301', 200, true],
  ['the plan does not cover it', 7304, 200, false],
  ['there is no such check', 7305, 405, undefined],
  ["it is another operator's", 5403, 404, undefined],
])('the authorisation when %s', async (_, idAgenda, status, autorizado) => {
  const answer = await zelumar('obterAutorizacaoTeleconsulta', { idAgenda }, services.signIn('marina').token);
  expect([answer.status, answer.body.data?.autorizado]).toEqual([status, autorizado]);
});
