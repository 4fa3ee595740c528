/*
 * Decides whether the conditions that disable a field hold. `holdsForDisabled` needs one group in
 * which every condition matches; `isMatched` looks each one up as a variable or as a field, and
 * fields go on to a comparison by date, by option or by plain value. A condition whose variable or
 * field is missing is false, whatever its operator.
 */
import { startOfDay } from 'date-fns/startOfDay';
import { comparing } from '../events/compare';
import { toDate } from '../helpers/dates';
import type { Condition, Field } from '../types';
import type { RuleSource } from './conditions';
import { dayFromToday } from './dates';
import { optionValue } from './values';

/** An unreadable date gives NaN, which differs from every date and is neither earlier nor later. */
const toInstant = (digits: unknown) => toDate(digits)?.getTime() ?? Number.NaN;

/** The rules for disabled fields compare only with fixed values. A missing value counts as 0. */
const matches = (left: unknown, { operator, value }: Condition) =>
  comparing(left === undefined ? 0 : left, operator, value === undefined ? 0 : value);

function isDateMatched(current: unknown, condition: Condition): boolean {
  const { typeValue, operator, value } = condition;
  const date = toInstant(current);
  if (typeValue === 'today') return comparing(date, operator, startOfDay(new Date()).getTime());
  if (typeValue === 'custom') {
    // An empty `value` asks about emptiness, so the raw text is compared: '' == '' is true, while
    // two NaN would never be equal.
    return value === '' ? matches(current ?? '', condition) : comparing(date, operator, toInstant(value));
  }
  const day = dayFromToday(typeValue, value);
  // An unreadable current date must stop here, since its NaN would make '!=' true.
  return day !== undefined && toDate(current) !== undefined && comparing(date, operator, day.getTime());
}

function isFieldMatched({ type, data }: Field, condition: Condition): boolean {
  if (type === 'datepicker') return isDateMatched(data?.currentValue, condition);
  const value = type === 'radio' ? optionValue(data?.currentValue) : data?.currentValue;
  // Has to come before `matches`, which would turn undefined into 0 and let '!=' succeed on an
  // empty field.
  if (value === null || value === undefined) return false;
  // One matching item is enough: with options 1 and 2 chosen, '== 2' holds, and so does '!= 2',
  // because of 1.
  return Array.isArray(value) ? value.some((item) => matches(optionValue(item), condition)) : matches(value, condition);
}

const withInnerFields = (entries: Field[]): Field[] =>
  entries.flatMap((entry) => [entry, ...withInnerFields(entry.components ?? [])]);

function isMatched(condition: Condition | null, { components, variables }: RuleSource): boolean {
  if (!condition?.when || !condition.operator) return false;
  const { typeWhen, when } = condition;
  // `hasOwn` also keeps inherited names such as `toString` from passing as variables.
  if (typeWhen === 'variable') return Object.hasOwn(variables ?? {}, when) && matches(variables[when], condition);
  if (typeWhen !== 'component') return false;
  return withInnerFields(components).some((field) => field.key === when && isFieldMatched(field, condition));
}

/** Like `holds`, but for the conditions of disabled fields. A group without conditions is false here. */
export const holdsForDisabled = (groups: unknown, source: RuleSource): boolean =>
  Array.isArray(groups) &&
  groups.some(
    (group) => Array.isArray(group) && group.length > 0 && group.every((condition) => isMatched(condition, source)),
  );
