import { convertToNumber } from '../rules';

/** A chosen option or a sent file. */
interface Option {
  value?: unknown;
  label?: unknown;
  awsFileKey?: unknown;
  name?: unknown;
}

const isOption = (value: unknown): value is Option => typeof value === 'object' && value !== null;

function toResposta(answer: unknown) {
  if (!isOption(answer)) return {};
  if (answer.awsFileKey) return { chave: answer.awsFileKey, valor: answer.name };
  return { chave: answer.value, valor: answer.label };
}

/** The number 0 is an answer, such as a pain of 0. */
export function isEmptyFormValue(value: unknown) {
  if (isOption(value)) return value.value === null || value.value === '';
  return !value && value !== 0;
}

export function trataRespostasQuestionario(value: unknown) {
  if (Array.isArray(value)) return value.map(toResposta);
  return [isOption(value) ? toResposta(value) : { chave: null, valor: value }];
}

/** The answers of a form as the programme's server takes them. */
export const formatPayloadFormulario = (answers: object) =>
  Object.entries(answers)
    .filter(([, value]) => !isEmptyFormValue(value))
    .map(([key, value]) => ({
      indicador: convertToNumber(key),
      respostas: trataRespostasQuestionario(value),
    }));
