import type { Field } from '../types';
import { displayKinds, holds, type RuleSource } from './conditions';
import { holdsForDisabled } from './disabled';

/** A rule that is switched on and has no conditions always applies. */
const isAlways = (groups: unknown) => !groups || (Array.isArray(groups) && groups.length === 0);

export function isRequired({ validate }: Field, form: RuleSource): boolean {
  const groups = validate?.requiredConditional;
  return Boolean(validate?.required) && (isAlways(groups) || holds(groups, form));
}

/** Whether the conditions on the field's own value hold; false without any. */
export const isConditional = ({ validate }: Field, form: RuleSource): boolean => holds(validate?.conditional, form);

/** For a field or a group. Its conditions look at the fields of `components`, without them at the form's. */
export function isHidden({ rule }: Field, form: RuleSource, components = form.components): boolean {
  const groups = rule?.hiddenConditional;
  return Boolean(rule?.hidden) && (isAlways(groups) || holds(groups, { ...form, components }, displayKinds));
}

export function isDisabled({ rule }: Field, form: RuleSource): boolean {
  const groups = rule?.disabledConditional;
  return Boolean(rule?.disabled) && (isAlways(groups) || holdsForDisabled(groups, form));
}
