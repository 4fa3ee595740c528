/*
 * Serves surveys and checks the results sent back. `answersFault` tests a result twice, once for
 * its outer shape and once for each value by the type of its question, using the table `forms`.
 * Both routes find the survey first, so an unknown one gives 404 before the answers are examined.
 */
import { Refusal, route } from '../../server/route.ts';
import { findFault, isRecord, type Shape } from '../../server/shape.ts';
import { allSurveys, type Question, type Survey } from './data/surveys.ts';

/**
 * Only `value` is compared, strictly; the label sent along with it plays no part.
 */
const isOffered = (value: unknown, { data }: Question) =>
  isRecord(value) &&
  Array.isArray(data?.sourceValues) &&
  data.sourceValues.some((option) => option.value === value.value);

/**
 * The ends may be text and are converted, but the answer must be a whole number: for '0' to '10',
 * 10 passes while 11, 5.5 and '5' do not.
 */
const isBetween = (value: unknown, first: unknown, last: unknown) =>
  Number.isInteger(value) && Number(value) >= Number(first) && Number(value) <= Number(last);

/** How each type of question answers. */
const forms: Record<Question['type'], (value: unknown, question: Question) => boolean> = {
  'help-block': () => false,
  text: (value) => typeof value === 'string',
  radio: isOffered,
  'select-objective': isOffered,
  'multiple-answer': (value, question) => Array.isArray(value) && value.every((entry) => isOffered(entry, question)),
  'range-value': (value, { data: { sourceValues: range = [] } = {} }) =>
    !Array.isArray(range) && isBetween(value, range.inicio, range.fim),
  'rate-starts': (value) => isBetween(value, 1, 5),
  // Each file is a record with a `nameKey`, and an empty list passes.
  file: (value) => Array.isArray(value) && value.every((entry) => isRecord(entry) && typeof entry.nameKey === 'string'),
};

const answerShape: Shape = {
  titulo: 'text',
  descricao: 'text',
  'typeComponent?': 'text',
  value: 'any',
  questionDestination: 'text',
};

function findSurvey({ clientKey, id }: Record<string, string>): Survey {
  const survey = allSurveys.find((candidate) => candidate.id === id && candidate.clientKey === clientKey);
  if (!survey) throw new Refusal(404, 'Esta pesquisa não existe.');
  return survey;
}

/** Every question has an entry; one that was not reached keeps its default or the empty text. */
export function answersFault({ components }: Survey, answers: Record<string, unknown>): string | undefined {
  // The shape is built from the survey's own keys, so entries that are missing or unknown show up
  // as faults.
  const shape = Object.fromEntries(components.map(({ key }) => [key, answerShape]));
  const isWrong = (question: Question) => {
    const answer = answers[question.key];
    const value = isRecord(answer) && answer.value;
    // The empty text passes even for a required question, because it may not have been reached. A
    // help block has no check that can succeed, so it passes only with the empty text or its
    // default.
    return value !== '' && value !== question.data?.defaultValue && !forms[question.type](value, question);
  };
  const wrong = components.find(isWrong);
  const formFault = wrong && `A resposta de "${wrong.key}" não tem o formato de "${wrong.type}".`;
  // The shape fault goes first: a missing entry also fails `isWrong`, but is better reported as a
  // missing field than as a wrong format.
  return findFault(answers, shape, 'A pesquisa') ?? formFault;
}

/** The form service's surveys and their results. */
export function surveyRoutes(base: string) {
  // One count for all surveys of this call; it only numbers the ids.
  let saved = 0;
  return [
    route({
      name: 'survey',
      path: `${base}/survey/:id`,
      handle: ({ params }) => {
        const { id, nome, components } = findSurvey(params);
        return { status: true, data: { _id: id, nome, components } };
      },
    }),
    route({
      name: 'saveSurvey',
      method: 'POST',
      path: `${base}/survey/:id/data`,
      headers: { 'Content-Type': ['application/json'] },
      body: { data: 'record', result: { total: 'number' } },
      handle: ({ params, payload }) => {
        const fault = answersFault(findSurvey(params), payload.data);
        if (fault) throw new Refusal(400, fault);
        // Raised after the check, so a refused result uses up no number and the first accepted one
        // ends in 1.
        saved += 1;
        return { status: true, data: { _id: `5f41cc${String(saved).padStart(18, '0')}` } };
      },
    }),
  ];
}
