import { isRecord } from '../../server/shape.ts';
import type { Field } from './data/definition.ts';

const isOption = (value: unknown) => isRecord(value) && value.value !== undefined && value.label !== undefined;
const isOptionList = (value: unknown) => Array.isArray(value) && value.every(isOption);
const isDocument = (value: unknown) =>
  isRecord(value) &&
  typeof value.size === 'number' &&
  ['nameKey', 'awsFileKey', 'url', 'mimeType', 'name'].every((name) => isText(value[name]));
const isText = (value: unknown) => typeof value === 'string';

/** How each kind of field answers. A field without a value isn't in the answers at all. */
const forms: Record<Field['type'], (value: unknown, field: Field) => boolean> = {
  text: isUnmasked,
  textarea: isText,
  password: isText,
  'help-block': isText,
  number: (value) => typeof value === 'number',
  datepicker: (value, { data }) => isText(value) && datePattern(data.outputFormat ?? '').test(String(value)),
  radio: isOption,
  checkbox: isOptionList,
  select: isOptionList,
  'select-api': isOptionList,
  'select-resource': isOptionList,
  file: (value) => Array.isArray(value) && value.every(isDocument),
  'checkbox-single': (value) => typeof value === 'boolean',
};

/** The mask's own characters are sent only where the form asks for them. */
function isUnmasked(value: unknown, { inputMask, sendMask }: Field): boolean {
  if (typeof value !== 'string') return false;
  return !inputMask || sendMask === true || /^[\da-z]*$/i.test(value);
}

const datePattern = (format: string) =>
  new RegExp(
    `^${format.replace('DD', '(0[1-9]|[12]\\d|3[01])').replace('MM', '(0[1-9]|1[0-2])').replace('YYYY', '\\d{4}')}$`,
  );

/** Says what is wrong with the answers to a form. Names fields, never what was typed. */
export function answerFault(fields: Field[], answers: Record<string, unknown>): string | undefined {
  const unknown = Object.keys(answers).find((key) => !fields.some((field) => field.key === key));
  if (unknown !== undefined) return `O formulário não tem o campo "${unknown}".`;
  for (const field of fields) {
    const { key, type, validate, rule } = field;
    // Without its conditions: whether they hold is the application's to know.
    const isRequired = validate?.required && !validate.requiredConditional && !rule?.disabled;
    const value = answers[key];
    if (value === undefined) {
      if (type === 'checkbox-single') return `O campo "${key}" responde sempre com verdadeiro ou falso.`;
      if (isRequired) return `O campo "${key}" é obrigatório.`;
      continue;
    }
    if (!forms[type](value, field)) return `O campo "${key}" não tem o formato de "${type}".`;
  }
  return undefined;
}
