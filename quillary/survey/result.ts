import { flatFields } from '../events';
import { checkValue } from '../helpers/path';
import type { Field, SurveyAnswer, SurveyResult } from '../types';

/** Adds the weights of the chosen options. */
function weightOf(value: unknown): number {
  if (Array.isArray(value)) return value.reduce((total: number, option) => total + weightOf(option), 0);
  return Number(checkValue(value, 'weight', 0)) || 0;
}

const toAnswer = ({ label, description, nextQuestion, data }: Field): SurveyAnswer => ({
  titulo: label ?? '',
  descricao: description ?? '',
  value: data?.currentValue,
  questionDestination: nextQuestion || String(checkValue(data?.currentValue, 'questionDestination') ?? ''),
});

/** The answers to a survey by question, with the sum of their weights. */
export function surveyResult(questions: Field[]): SurveyResult {
  const answers = flatFields(questions).map((question) => [question.key, toAnswer(question)]);
  const total = weightOf(flatFields(questions).map(({ data }) => data?.currentValue));
  return { data: Object.fromEntries(answers), result: { total } };
}

/** The result of a survey with the type of each question, which screens use to find a certain answer. */
export function resultWithTypes(questions: Field[]): SurveyResult {
  const { data, result } = surveyResult(questions);
  const answers = flatFields(questions).map(({ key, type }) => {
    const { titulo, descricao, ...answer } = data[key];
    return [key, { titulo, descricao, typeComponent: type ?? '', ...answer }];
  });
  return { data: Object.fromEntries(answers), result };
}
