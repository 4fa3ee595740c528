import { useRef } from 'react';
import { findComponentByKey } from '../events';
import { dependencies, isDisabled, isHidden, isRequired } from '../rules';
import { useForm } from '../store';
import type { Field, FormState } from '../types';

export interface RuleState {
  hidden: boolean;
  required: boolean;
  disabled: boolean;
}

const nothing: RuleState = { hidden: true, required: false, disabled: true };

const isSameState = (a: RuleState, b: RuleState) =>
  a.hidden === b.hidden && a.required === b.required && a.disabled === b.disabled;

/** All that a field's rules look at. */
const sourcesOf = (field: Field, { components, variables, json, formData }: FormState): unknown[] => [
  ...[field.validate, field.rule, variables, json, formData, new Date().getDate()],
  ...dependencies(field).map((key) => findComponentByKey(key, components)?.data),
];

/** Whether a field or group is hidden, required and disabled. Its rules run again only when their sources change. */
export function useRules(id: string, find: (form: FormState) => Field | undefined): RuleState {
  const last = useRef<{ sources: unknown[]; state: RuleState } | null>(null);
  const select = (form: FormState | undefined) => {
    const field = form && find(form);
    if (!form || !field) return nothing;
    const sources = sourcesOf(field, form);
    if (last.current?.sources.every((source, index) => source === sources[index])) return last.current.state;
    const state = {
      hidden: isHidden(field, form),
      required: isRequired(field, form),
      disabled: isDisabled(field, form),
    };
    last.current = { sources, state };
    return state;
  };
  return useForm(id, select, isSameState);
}
