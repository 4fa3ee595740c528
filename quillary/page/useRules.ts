import { useRef } from 'react';
import { findComponentByKey } from '../events';
import { oncePer } from '../helpers/oncePer';
import { dependencies, findSources, isDisabled, isHidden, isRequired } from '../rules';
import { useForm } from '../store';
import type { Field, FormState } from '../types';
import { validate } from '../validation';

interface RuleState {
  hidden: boolean;
  required: boolean;
  disabled: boolean;
}

const nothing: RuleState = { hidden: true, required: false, disabled: true };

const isSameState = (a: RuleState, b: RuleState) =>
  a.hidden === b.hidden && a.required === b.required && a.disabled === b.disabled;

const commonSources = oncePer(({ variables, json, formData, errors }: FormState): unknown[] => [
  variables,
  json,
  formData,
  errors,
  new Date().getDate(),
]);

/** Everything that a field's rules depend on. */
const sourcesOf = (field: Field, form: FormState) =>
  commonSources(form).concat(
    [field.validate, field.rule],
    dependencies(field).map((key) => findComponentByKey(key, form.components)?.data),
    field.rule?.disabled ? findSources(field, form).map(({ data }) => data) : [],
  );

/** Whether the form could not be sent because of this field or one of the group. */
const isInTheWay = (field: Field, form: FormState): boolean =>
  field.components?.some((inner) => isInTheWay(inner, form)) ||
  (form.errors.some(({ component }) => component === field.key) && validate(field, form) !== false);

/** Whether a field or group is hidden, required and disabled. Its rules run again only when their sources change. */
export function useRules(id: string, find: (form: FormState) => Field | undefined): RuleState {
  const last = useRef<{ sources: unknown[]; state: RuleState } | null>(null);
  const revealed = useRef<{ errors: unknown; isNeeded: boolean } | null>(null);
  const select = (form: FormState | undefined) => {
    const field = form && find(form);
    if (!form || !field) return nothing;
    const sources = sourcesOf(field, form);
    if (last.current?.sources.every((source, index) => source === sources[index])) return last.current.state;
    const hidden = isHidden(field, form);
    // Hidden fields are validated too. If one keeps the form from being sent, it shows until the next attempt, so that
    // the member can correct it.
    if (revealed.current?.errors !== form.errors) {
      revealed.current = { errors: form.errors, isNeeded: hidden && isInTheWay(field, form) };
    }
    const state = {
      hidden: hidden && !revealed.current.isNeeded,
      required: isRequired(field, form),
      disabled: isDisabled(field, form),
    };
    last.current = { sources, state };
    return state;
  };
  return useForm(id, select, isSameState);
}
