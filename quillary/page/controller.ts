import { applyEvents, findComponentByKey, isSameValue } from '../events';
import { getFormState, store, updateComponents } from '../store';
import type { Field, FieldUpdate, FormBuilderParams } from '../types';
import { validate } from '../validation';
import { createFocus } from './focus';

/** What the page does for its fields: stores their values, checks them and moves the focus from one to the next. */
export function createController(id: string, scrollRef: FormBuilderParams['scrollRef']) {
  const { selectNext, ...focus } = createFocus(id, scrollRef);
  /** Counts the member's entries, to notice those made while an event runs. */
  let entered = 0;

  const find = (key: string) => findComponentByKey(key, getFormState(id)?.components ?? []);
  const update = (updates: FieldUpdate[]) => store.dispatch(updateComponents(updates, id));

  /** Checks a field and, if it is valid, runs its event. The field's own messages are stored last. */
  async function applyBasicRules(field: Field): Promise<{ validate: boolean; nextComponent: Field | false }> {
    const form = getFormState(id);
    const error = form ? validate(field, form) : false;
    if (error) {
      update([{ key: field.key, error }]);
      return { validate: true, nextComponent: false };
    }
    const result = await applyEvents(field, id);
    // If the member has changed the value since, ignore the answer.
    if (!isSameValue(find(field.key)?.data?.currentValue, field.data?.currentValue)) {
      return { validate: false, nextComponent: false };
    }
    const refusal = field.eventsData?.validateComponent
      ? { error: result.errorMessage, alert: '' }
      : { error: false as const, alert: result.errorMessage };
    const check = result.validate ? { error: false as const } : refusal;
    update([...result.updateComponents, { key: field.key, ...check }]);
    return result;
  }

  /** Checks a field that the member has left, and moves the focus unless they have typed something since. */
  async function leave(key: string, goesOn: boolean) {
    const field = find(key);
    if (!field) return;
    const before = entered;
    const { validate, nextComponent } = await applyBasicRules(field);
    if (validate && (goesOn || nextComponent) && entered === before) selectNext(field, nextComponent);
  }

  return {
    ...focus,
    /** The member has pressed the return key or made a choice. */
    submit: (key: string) => leave(key, true),
    /**
     * The member has left a field, perhaps by touching another one, so the focus moves only if an event names a field.
     */
    blur: (key: string) => leave(key, false),
    changeComponent: (key: string, currentValue: unknown) => {
      entered++;
      update([{ key, data: { ...find(key)?.data, currentValue } }]);
    },
    removeAlert: (key: string) => {
      update([{ key, alert: false }]);
    },
  };
}

export type Controller = ReturnType<typeof createController>;
