import { validateValueByType } from '../events/compare';
import { isValidValue } from '../events/values';
import { isConditional, isRequired, type RuleSource } from '../rules';
import type { ErrorMessages, Field } from '../types';
import { pattern, predefinedValidators } from './validators';

/** The name of the form's error text, and the limit to put into it. */
interface Failure {
  text: string;
  limit?: number;
}

/** Limits of 0 are ignored, as are values to which a limit doesn't apply. */
function findLimit({ validate }: Field, value: unknown): Failure | undefined {
  const { minLength = 0, maxLength = 0, min = 0, max = 0 } = validate ?? {};
  const length = typeof value === 'string' || Array.isArray(value) ? value.length : Number.NaN;
  const amount = typeof value === 'object' ? Number.NaN : Number(value);
  if (minLength > 0 && length < minLength) return { text: 'minLength', limit: minLength };
  if (maxLength > 0 && length > maxLength) return { text: 'maxLength', limit: maxLength };
  if (max > 0 && amount > max) return { text: 'max', limit: max };
  if (min > 0 && amount < min) return { text: 'min', limit: min };
}

function findFailure(field: Field, value: unknown, form: RuleSource): Failure | undefined {
  const { conditional, predefined = '', pattern: expression, fileMin = 0 } = field.validate ?? {};
  const limit = findLimit(field, value);
  if (limit) return limit;
  if (conditional?.length && !isConditional(field, form)) return { text: '_default' };
  if (Object.hasOwn(predefinedValidators, predefined) && !predefinedValidators[predefined](value)) {
    return { text: predefined };
  }
  if (expression && !pattern(expression, value)) return { text: 'pattern' };
  const files = field.type === 'file' && Array.isArray(value) ? value.length : fileMin;
  if (files < fileMin) return { text: 'fileMin', limit: fileMin };
}

/** The error text for the first rule that the value breaks, or false. */
export function validate(field: Field, form: RuleSource & { errorMessages?: ErrorMessages }): string | false {
  const value = field.data?.currentValue;
  const write = ({ text, limit }: Failure) =>
    form.errorMessages?.[text]?.replace('{a}', String(limit)) || 'Verifique o preenchimento deste campo.';
  const ownText = field.validate?.errorMessage;
  if (!validateValueByType(value)) return isRequired(field, form) && (ownText || write({ text: 'required' }));
  // For a date that doesn't exist, the form's general text is used even if the field has its own.
  if (!isValidValue(field, value)) return write({ text: '_default' });
  const failure = findFailure(field, value, form);
  return failure ? ownText || write(failure) : false;
}
