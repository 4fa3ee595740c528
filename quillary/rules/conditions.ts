import { comparingDate } from '../events/compare';
import { findComponentByKey, isArrayComponent, isObjectComponent } from '../events/fields';
import { toDate, toDigits } from '../helpers/dates';
import { findInRoots } from '../helpers/path';
import type { Condition, Field, FormState } from '../types';
import { dayFromToday } from './dates';
import { compare, isOfKind, optionValue } from './values';

/** What rules read of a form. */
export type RuleSource = Pick<FormState, 'components' | 'variables' | 'json' | 'formData'>;

/** One side of a condition: the value of a field, or a variable's, which has no field. */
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

/** A radio counts as the value of its option. */
const single = ({ field, value }: Side) => (field && isObjectComponent(field) ? optionValue(value) : value);

/** What is compared one by one: the values of the chosen options, or the lists in a list. */
function listed({ typeValue }: Condition, { field, value }: Side): unknown[] | undefined {
  if (typeValue === 'array') return Array.isArray(value) ? value : [];
  return field && isArrayComponent(field) && Array.isArray(value) ? value.map(optionValue) : undefined;
}

/** Both sides must be of the condition's kind of value. */
const meets = (condition: Condition, left: unknown, right: unknown) =>
  isOfKind(condition.typeValue, left) && isOfKind(condition.typeValue, right) && compare(condition, left, right);

/** Whether any pair of values meets the condition. So "!=" holds as soon as two of them differ. */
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
  // A text field may hold the number that another field asks for.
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

/** What a condition of each kind compares its subject with. */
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
 * The rules that show or hide something compare two fields as a whole, where other rules compare option by option. So
 * two lists of options are never equal.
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
