import { isSameValue, validateValueByType } from '../events/compare';
import { flatFields } from '../events/fields';
import { oncePer } from '../helpers/oncePer';
import type { Condition, Field } from '../types';
import { displayKinds, holds, type RuleSource } from './conditions';
import { holdsForDisabled } from './disabled';

/** A rule that is switched on and has no conditions always applies. */
const isAlways = (groups: unknown) => !groups || (Array.isArray(groups) && groups.length === 0);

const indexSources = oncePer((entries: Field[]) => {
  const index = new Map<string, Field[]>();
  for (const source of flatFields(entries)) {
    const { activate, triggers, trigger } = source.eventsData ?? {};
    const filled = new Set(activate && triggers ? trigger?.map(({ component }) => component) : []);
    for (const key of filled) index.set(key, [...(index.get(key) ?? []), source]);
  }
  return index;
});

/** The fields whose events fill this one. */
export const findSources = ({ key }: Field, form: RuleSource) => indexSources(form.components).get(key) ?? [];

/** Whether the field's event has been through with its present value, so that it fills in nothing more. */
const isAsked = ({ data = {} }: Field) =>
  data.answeredQuestion !== undefined &&
  validateValueByType(data.currentValue) &&
  isSameValue(data.currentValue, data.askedValue);

/** The fields that have a value, but whose events haven't been through with it, so that they may still fill this one. */
export const findUnasked = (field: Field, form: RuleSource) =>
  findSources(field, form).filter((source) => validateValueByType(source.data?.currentValue) && !isAsked(source));

/** Whether the member can still have this field filled in, by another one. */
const isAwaited = (field: Field, form: RuleSource) =>
  findSources(field, form).some((source) => !isAsked(source) && !isDisabled(source, form));

/** Never true of a field that nobody can fill in: it would keep the form from being sent for good. */
export function isRequired(field: Field, form: RuleSource): boolean {
  const groups = field.validate?.requiredConditional;
  const isNeeded = Boolean(field.validate?.required) && (isAlways(groups) || holds(groups, form));
  return isNeeded && (!isDisabled(field, form) || isAwaited(field, form));
}

/** Whether the conditions on the field's own value hold; false without any. */
export const isConditional = ({ validate }: Field, form: RuleSource): boolean => holds(validate?.conditional, form);

/** Works for a field or a group. The conditions read the fields in `components`, or by default those of the form. */
export function isHidden({ rule }: Field, form: RuleSource, components = form.components): boolean {
  const groups = rule?.hiddenConditional;
  return Boolean(rule?.hidden) && (isAlways(groups) || holds(groups, { ...form, components }, displayKinds));
}

/** Whether neither the field nor its group is hidden. */
export function isShown(field: Field, form: RuleSource): boolean {
  const group = form.components.find((entry) => entry.components?.includes(field));
  return !isHidden(field, form) && !(group && isHidden(group, form));
}

export function isDisabled({ rule }: Field, form: RuleSource): boolean {
  const groups = rule?.disabledConditional;
  return Boolean(rule?.disabled) && (isAlways(groups) || holdsForDisabled(groups, form));
}

const keysOf = ({ typeWhen, when, typeCondition, value }: Condition) => [
  typeWhen === 'component' && when,
  typeCondition === 'component' && value,
];

/** Keys of the fields that decide whether this field or group is required, hidden or disabled. */
export const dependencies = oncePer(({ validate, rule }: Field): string[] => {
  const rules = [validate?.requiredConditional, rule?.hiddenConditional, rule?.disabledConditional];
  const conditions = rules.flat(2).filter((condition) => condition && typeof condition === 'object');
  const keys = conditions.flatMap((condition) => keysOf(condition as Condition));
  return [...new Set(keys.filter((key) => typeof key === 'string'))];
});
