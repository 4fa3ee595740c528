import { isGiven } from '../events/compare';
import { acceptsValue } from '../events/values';
import { checkValue } from '../helpers/path';
import type { Field } from '../types';

const findInjected = (path: string | undefined, json: unknown) => checkValue({ json }, path ?? '', null);

/** The injected value for a field, or false if there is none that fits. */
export function getKeyCustom(field: Field, json: unknown): unknown {
  const value = findInjected(field.keyCustom, json);
  return acceptsValue(field, value) ? value : false;
}

/** Whether the data for a field are there. An empty text among them means that the member has no value here. */
export const hasArrived = ({ keyCustom }: Field, json: unknown): boolean =>
  (findInjected(keyCustom, json) ?? null) !== null;

/** The injected list of options for a field, or false if there is none. */
export function getSourceByInjectedJson({ data }: Field, json: unknown): unknown[] | false {
  const value = findInjected(data?.injectedJson, json);
  return Array.isArray(value) ? value : false;
}

/** Whether every item has a value in the property that the field uses. */
export const isValidSourceOptions = ({ data }: Field, options: unknown[]): boolean =>
  options.every((option) => isGiven(checkValue(option, data?.propertyValue ?? '', null)));
