import { checkValue } from '../helpers/path';
import type { Field, Option } from '../types';

/** An error without a message means that the answer is missing. */
export interface StepError {
  error: boolean;
  message?: string;
}

function validateUpload({ validate, data }: Field): StepError {
  const count = Array.isArray(data?.currentValue) ? data.currentValue.length : 0;
  if (validate?.required && count === 0) return { error: true };
  const minimum = validate?.fileMin ?? 0;
  if (count < minimum) return { error: true, message: `O campo deve conter pelo menos ${minimum} arquivo(s)` };
  return { error: false };
}

const known = /^(help-block|text|radio|select-objective|multiple-answer|range-value|rate-starts|file)$/;

/** Whether the survey asks for an answer that only a newer version of the application can take. */
export const needsNewerVersion = (questions: Field[]) =>
  questions.some((question) => !known.test(question.type) && validateComponent(question).error);

/** A question needs an answer unless it is marked as optional. */
export function validateComponent(question: Field): StepError {
  if (question.type === 'help-block' || question.validate?.required === false) return { error: false };
  if (question.type === 'file') return validateUpload(question);
  const value = question.data?.currentValue;
  return { error: Array.isArray(value) ? value.length === 0 : !value && value !== 0 };
}

/**
 * The next question: the one that the answer names, else the one that the question names. Unknown names are skipped.
 */
export function getNextStep(questions: Field[], step: number): number {
  const { data, nextQuestion } = questions[step];
  const indexes = [checkValue(data?.currentValue, 'questionDestination'), nextQuestion]
    .filter(Boolean)
    .map((destination) => questions.findIndex(({ key }) => key === destination));
  return indexes.find((index) => index >= 0) ?? step + 1;
}

const rankOf = ({ order }: Option) => order ?? Number.POSITIVE_INFINITY;

/** A sorted copy. Options without a rank come last, and equal ones keep their order. */
const ordenaOpcoes = (options: Option[]): Option[] =>
  [...options].sort((a, b) => Number(rankOf(a) > rankOf(b)) - Number(rankOf(a) < rankOf(b)));

/** The option that belongs to an answer. A default may be a copy of the option or only its value. */
export function findOption(options: Option[], answer: unknown): Option | undefined {
  if (answer === '') return undefined;
  const value = String(checkValue(answer, 'value') ?? answer);
  return options.find((option) => option === answer) ?? options.find((option) => String(option.value) === value);
}

export const RATINGS = [1, 2, 3, 4, 5];

export const optionsOf = ({ data }: Field) => ordenaOpcoes(Array.isArray(data?.sourceValues) ? data.sourceValues : []);

export function rangeOf({ data }: Field) {
  const bound = (name: string) => Number(checkValue(data?.sourceValues, name, Number.NaN));
  return { start: bound('inicio'), end: bound('fim') };
}

export const countFrom = (start: number, end: number) =>
  Array.from({ length: end - start + 1 }, (_, index) => start + index);

/**
 * The default in the form that a tap would give: the whole option, or the number. Empty if that option no longer
 * exists, since the member couldn't see it.
 */
export function shownAnswer(question: Field): unknown {
  const answer = question.data?.currentValue;
  const options = optionsOf(question);
  const chosen = [answer].flat().flatMap((entry) => findOption(options, entry) ?? []);
  const among = (numbers: number[]) => numbers.find((number) => String(number) === String(answer)) ?? '';
  const { start, end } = rangeOf(question);
  switch (question.type) {
    case 'radio':
    case 'select-objective':
      return chosen[0] ?? '';
    case 'multiple-answer':
      return chosen.length > 0 ? chosen : '';
    case 'range-value':
      return among(countFrom(start, end));
    case 'rate-starts':
      return among(RATINGS);
    default:
      return answer;
  }
}
