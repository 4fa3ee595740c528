/*
 * Checks over HTTP that a survey stays with its operator and that a result is refused when its
 * entries do not fit the questions.
 */
import { clientKeys, surveys } from '../../data/formIds.ts';
import { call } from '../../testing/call.ts';
import { runningServices } from '../../testing/running.ts';
import { allSurveys } from './data/surveys.ts';

const { services } = runningServices();

/**
 * The survey is fixed and the client key varies, so a request can pair one operator's key with the
 * other's survey.
 */
const address = (clientKey: string) =>
  `${services.url}/privado/vexo/form_builder/v1/gan/${clientKey}/survey/${surveys.zelumar.sample}`;
const answer = (value: unknown) => ({ titulo: '', descricao: '', value, questionDestination: '' });

test('a survey is found only by its own operator', async () => {
  expect((await call(address(clientKeys.brisalva))).status).toBe(404);
});

test.each([
  [{ nota: answer(5), dor: answer(0), atendimento: answer({ value: 'exame' }) }, undefined],
  [{ outra: answer('') }, /campo desconhecido "outra"/],
  [{ nota: undefined }, /não tem o campo "nota"/],
  [{ dor: answer(11) }, /"dor" não tem o formato/],
  [{ atendimento: answer('exame') }, /"atendimento" não tem o formato/],
])('a result with %j', async (change, refusal) => {
  // Starts from a result in which no question was reached: each key has the empty text. A case
  // then changes only the entries it is about.
  const empty = Object.fromEntries(allSurveys[0].components.map(({ key }) => [key, answer('')]));
  const { status, body } = await call(`${address(clientKeys.zelumar)}/data`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: { data: { ...empty, ...change }, result: { total: 1 } },
  });
  expect([status, body.message]).toEqual(refusal ? [400, expect.stringMatching(refusal)] : [200, undefined]);
});
