import { convertToNumber } from '../rules';

interface Option {
  value?: unknown;
  label?: unknown;
}

const isOption = (value: unknown): value is Option => typeof value === 'object' && value !== null;

const toResposta = (option: unknown) => (isOption(option) ? { chave: option.value, valor: option.label } : {});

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
