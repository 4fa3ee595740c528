import { isSameValue } from '../events/compare';
import type { Field, FieldData, FormValues, Prefill } from '../types';

/**
 * The fields from which a form's answers were made. Kept as long as a screen keeps these answers, with which it may fill
 * the form again.
 */
const origins = new WeakMap<FormValues, Map<string, FieldData>>();

export function rememberOrigins(answers: FormValues, fields: Field[]) {
  origins.set(answers, new Map(fields.map(({ key, data = {} }) => [key, data])));
  return answers;
}

export const findOrigin = (answers: Prefill['formData'], key: string) => answers && origins.get(answers)?.get(key);

/** Whether the member had left this answer as the form first showed it. */
export function isLeftAsFilled(answers: Prefill['formData'], key: string): boolean {
  const origin = findOrigin(answers, key);
  return Boolean(origin) && isSameValue(origin?.currentValue, origin?.initialValue);
}
