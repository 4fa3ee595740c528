import { isGiven } from '../events/compare';
import { checkValue } from '../helpers/path';
import type { Field } from '../types';

const isText = (value: unknown) => typeof value === 'string';
const isNumber = (value: unknown) => typeof value === 'number';
const isBoolean = (value: unknown) => typeof value === 'boolean';

/** Which injected values each type of field accepts. */
const startingValues = new Map<string, (value: unknown) => boolean>([
  ['text', isText],
  ['textarea', isText],
  ['password', isText],
  ['datepicker', isText],
  ['help-block', isText],
  ['number', isNumber],
  ['checkbox', Array.isArray],
  ['select', Array.isArray],
  ['select-api', Array.isArray],
  ['select-resource', Array.isArray],
  ['checkbox-single', isBoolean],
  ['radio', (value) => isGiven(checkValue(value, 'value', null))],
]);

const findInjected = (path: string | undefined, json: unknown) => checkValue({ json }, path ?? '', null);

/** The injected value for a field, or false if there is none that fits. */
export function getKeyCustom({ type, keyCustom }: Field, json: unknown): unknown {
  const value = findInjected(keyCustom, json);
  return startingValues.get(type)?.(value) ? value : false;
}

/** The injected list of options for a field, or false if there is none. */
export function getSourceByInjectedJson({ data }: Field, json: unknown): unknown[] | false {
  const value = findInjected(data?.injectedJson, json);
  return Array.isArray(value) ? value : false;
}

/** Whether every item has a value in the property that the field uses. */
export const isValidSourceOptions = ({ data }: Field, options: unknown[]): boolean =>
  options.every((option) => isGiven(checkValue(option, data?.propertyValue ?? '', null)));
