import { comparingDate } from '../events/compare';
import { findComponentByKey } from '../events/fields';
import { isArrayComponent, isObjectComponent } from '../events/values';
import { toDate, toDigits } from '../helpers/dates';
import { findInRoots } from '../helpers/path';
import type { Condition, Field, FormState } from '../types';
import { dayFromToday } from './dates';
import { compare, isOfKind, optionValue } from './values';

/** The part of a form that rules read. */
export type RuleSource = Pick<FormState, 'components' | 'variables' | 'json' | 'formData'>;

/** One side of a condition: the value of a field, or of a variable, which has no `field`. */
interface Side {
  field?: Field;
  value: unknown;
}

type Kind = (condition: Condition, subject: Side, source: RuleSource) => boolean;

function findField(key: unknown, { components }: RuleSource): Side | undefined {
  const field = findComponentByKey(key, components);
  return field && field.type !== 'group' ? { field, value: field.data?.currentValue } : undefined;
}

const findVariable = (name: unknown, { variables }: RuleSource): Side | undefined =>
  Object.hasOwn(variables ?? {}, String(name)) ? { value: variables[String(name)] } : undefined;

/** The value of the chosen option for a radio field, otherwise the value itself. */
const single = ({ field, value }: Side) => (field && isObjectComponent(field) ? optionValue(value) : value);

/** The values to compare one by one: those of the chosen options, or the entries of a list. */
function listed({ typeValue }: Condition, { field, value }: Side): unknown[] | undefined {
  if (typeValue === 'array') return Array.isArray(value) ? value : [];
  return field && isArrayComponent(field) && Array.isArray(value) ? value.map(optionValue) : undefined;
}

/** Both sides must be of the condition's kind of value. */
const meets = (condition: Condition, left: unknown, right: unknown) =>
  isOfKind(condition.typeValue, left) && isOfKind(condition.typeValue, right) && compare(condition, left, right);

/** True if any pair of values meets the condition. So "!=" is true as soon as two of them differ. */
const meetsAny = (condition: Condition, lefts: unknown[], rights: unknown[]) =>
  lefts.some((left) => rights.some((right) => meets(condition, left, right)));

const custom: Kind = (condition, subject) =>
  meetsAny(condition, listed(condition, subject) ?? [single(subject)], [condition.value]);

const initial: Kind = (condition, subject) => {
  if (!subject.field) return false;
  const start = { field: subject.field, value: subject.field.data?.initialValue };
  if (!single(subject) || !single(start)) return false;
  return meetsAny(
    condition,
    listed(condition, subject) ?? [single(subject)],
    listed(condition, start) ?? [single(start)],
  );
};

const component: Kind = (condition, subject, source) => {
  const other = findField(condition.value, source);
  if (!other?.field) return false;
  const [lefts, rights] = [listed(condition, subject), listed(condition, other)];
  if (isArrayComponent(other.field) && !rights) return false;
  if (lefts || rights || condition.typeValue === 'date') {
    return meetsAny(condition, lefts ?? [single(subject)], rights ?? [single(other)]);
  }
  // Checks the type of the subject only, since a text field may hold the number that another field is compared with.
  return isOfKind(condition.typeValue, single(subject)) && compare(condition, single(subject), single(other));
};

const variable: Kind = (condition, subject, source) => {
  const other = findVariable(condition.value, source);
  return other !== undefined && meets(condition, single(subject), other.value);
};

const json: Kind = (condition, subject, { json, formData }) => {
  const value = findInRoots(condition.value, { json, formData });
  return value !== undefined && meets(condition, single(subject), value);
};

const today: Kind = (condition, { value }) => meets(condition, value, toDigits(new Date()));

const fromToday: Kind = ({ typeCondition, typeValue, value, operator }, subject) => {
  const date = toDate(subject.value);
  const day = dayFromToday(typeCondition, value);
  return Boolean(date && day && isOfKind(typeValue, subject.value) && comparingDate(date, operator, day));
};

/** How each kind of condition finds the value to compare with. */
const conditionKinds = new Map<unknown, Kind>([
  ['custom', custom],
  ['initial', initial],
  ['component', component],
  ['variable', variable],
  ['json', json],
  ['today', today],
  ['daysBeforeNow', fromToday],
  ['daysAfterNow', fromToday],
  ['monthsBeforeNow', fromToday],
  ['monthsAfterNow', fromToday],
  ['yearsBeforeNow', fromToday],
  ['yearsAfterNow', fromToday],
]);

/**
 * Rules that show or hide something compare two fields as a whole, while other rules compare option by option. So for
 * them two lists of options are never equal.
 */
export const displayKinds = new Map(conditionKinds).set('component', (condition, subject, source) => {
  const other = findField(condition.value, source);
  return other !== undefined && meets(condition, single(subject), single(other));
});

const subjects = new Map<unknown, typeof findField>([
  ['component', findField],
  ['variable', findVariable],
]);

function isMet(condition: Condition | null, source: RuleSource, kinds: typeof conditionKinds): boolean {
  const subject = subjects.get(condition?.typeWhen)?.(condition?.when, source);
  const kind = kinds.get(condition?.typeCondition);
  return Boolean(condition && subject && kind?.(condition, subject, source));
}

/** Rules come from a server: a malformed condition counts as unmet, and the form still works. */
export const holds = (groups: unknown, source: RuleSource, kinds = conditionKinds): boolean =>
  Array.isArray(groups) &&
  groups.some((group) => Array.isArray(group) && group.every((condition) => isMet(condition, source, kinds)));
