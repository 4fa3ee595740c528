import { applyEvents, findComponentByKey, flatFields, isSameValue } from '../events';
import { findUnasked, isDisabled } from '../rules';
import { getFormState, setParams, store, updateComponents } from '../store';
import type { Field, FieldUpdate } from '../types';
import { validate } from '../validation';

interface Checked {
  /** False if the focus stays in the field. */
  validate: boolean;
  nextComponent: Field | false;
}

const find = (key: string, id: string) => findComponentByKey(key, getFormState(id)?.components ?? []);

/** Whether the server judges the field's value, so that a value may be refused though it keeps the form's rules. */
export const canBeRefused = ({ eventsData }: Field) => Boolean(eventsData?.activate && eventsData.validateComponent);

/** Removes messages that another field's value has settled: two passwords are equal once either is corrected. */
function removeSettled(id: string) {
  const form = getFormState(id);
  if (!form) return;
  const settled = flatFields(form.components)
    .filter((field) => field.error && !canBeRefused(field) && !validate(field, form))
    .map(({ key }): FieldUpdate => ({ key, error: false }));
  if (settled.length > 0) store.dispatch(updateComponents(settled, id));
}

/** The field's own messages are stored last. */
async function applyBasicRules(field: Field, id: string): Promise<Checked> {
  const update = (updates: FieldUpdate[]) => {
    store.dispatch(updateComponents(updates, id));
    removeSettled(id);
  };
  const form = getFormState(id);
  const error = form ? validate(field, form) : false;
  if (error) {
    update([{ key: field.key, error }]);
    return { validate: true, nextComponent: false };
  }
  const result = await applyEvents(field, id);
  // If the member has changed the value since, ignore the answer.
  if (!isSameValue(find(field.key, id)?.data?.currentValue, field.data?.currentValue)) {
    return { validate: false, nextComponent: false };
  }
  const message = !result.validate && result.errorMessage;
  const isError = canBeRefused(field);
  update([...result.updateComponents, { key: field.key, error: isError && message, alert: !isError && message }]);
  return result;
}

const running = new Set<{ id: string; ended: Promise<unknown> }>();

/** Checks a field that the member has left and, if it is valid, runs its event. */
export async function checkField(field: Field, id: string): Promise<Checked> {
  if (getFormState(id)?.lastEntry === field.key) store.dispatch(setParams({ lastEntry: undefined }, id));
  const ended = applyBasicRules(field, id);
  const check = { id, ended };
  running.add(check);
  try {
    return await ended;
  } finally {
    running.delete(check);
  }
}

/** The fields whose look-up has got no answer, although the form can't be sent without what it fills in. */
function findUnanswered(id: string): Field[] {
  const form = getFormState(id);
  if (!form) return [];
  const missing = flatFields(form.components).filter((field) => isDisabled(field, form) && validate(field, form));
  return missing.flatMap((field) => findUnasked(field, form));
}

/**
 * Checks the field in which the member has typed last, if they haven't left it: a button above the keyboard doesn't take
 * the focus. Asks again what got no answer, and waits for every look-up of the form.
 */
export async function endEntries(id: string): Promise<void> {
  const last = find(getFormState(id)?.lastEntry ?? '', id);
  for (const field of new Set([...(last ? [last] : []), ...findUnanswered(id)])) void checkField(field, id);
  const ofForm = () => [...running].filter((check) => check.id === id);
  while (ofForm().length > 0) await Promise.allSettled(ofForm().map(({ ended }) => ended));
}
