import { byType } from '../helpers/byType';
import { toDate } from '../helpers/dates';
import { checkValue } from '../helpers/path';
import type { Field, ValueKind } from '../types';
import { isGiven } from './compare';

interface FieldValue {
  /** How rules compare it, and how the application fills it in. */
  kind: ValueKind;
  /** Whether the field can start with this value from the member's data. */
  accepts(value: unknown): boolean;
  /** Whether an entry means something, if the member can type one that doesn't. */
  isValid?(value: unknown): boolean;
  /** The member chooses from a list in the form's definition or in the injected data. */
  hasOptions?: boolean;
}

const isText = (value: unknown) => typeof value === 'string';

const isValidDate = (value: unknown) => {
  const [, day, month, year] = /^(\d\d)\D?(\d\d)\D?(\d{4})$/.exec(String(value)) ?? [];
  return toDate(`${day}${month}${year}`) !== undefined;
};

const text: FieldValue = { kind: 'String', accepts: isText };
const list: FieldValue = { kind: 'Array', accepts: Array.isArray };

/** What each type of field holds. */
const values = byType<FieldValue>({
  text,
  textarea: text,
  password: text,
  'help-block': text,
  number: { kind: 'Number', accepts: (value) => typeof value === 'number' },
  datepicker: { kind: 'Data', accepts: isText, isValid: isValidDate },
  radio: { kind: 'Object', accepts: (value) => isGiven(checkValue(value, 'value', null)), hasOptions: true },
  checkbox: { ...list, hasOptions: true },
  'checkbox-single': { kind: 'String', accepts: (value) => typeof value === 'boolean' },
  select: { ...list, hasOptions: true },
  'select-api': list,
  'select-resource': list,
  file: { kind: 'String', accepts: () => false },
});

/** False for a field that only a newer version of the application can show. */
export const isKnownType = ({ type }: Field) => values.has(type);
export const acceptsValue = ({ type }: Field, value: unknown) => values.get(type)?.accepts(value) ?? false;
export const isValidValue = ({ type }: Field, value: unknown) => values.get(type)?.isValid?.(value) ?? true;
export const hasOptions = ({ type }: Field) => values.get(type)?.hasOptions ?? false;

/** Kind of value that a field takes. */
export const getTypeByComponent = ({ type }: Field): ValueKind => values.get(type)?.kind ?? 'String';
export const isArrayComponent = (field: Field) => getTypeByComponent(field) === 'Array';
export const isObjectComponent = (field: Field) => getTypeByComponent(field) === 'Object';
