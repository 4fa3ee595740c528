import { findComponentByKey } from '../events';
import { checkField } from '../form/check';
import { getFormState, setParams, store, updateComponents } from '../store';
import type { FieldUpdate, FormBuilderParams } from '../types';
import { takesKeyboard } from './fieldTypes';
import { createFocus } from './focus';

/** What the page does for its fields: stores their values, checks them and moves the focus from one to the next. */
export function createController(id: string, scrollRef: FormBuilderParams['scrollRef']) {
  const { selectNext, ...focus } = createFocus(id, scrollRef);
  /** Counts the member's entries, to notice those made while an event runs. */
  let entered = 0;

  const find = (key: string) => findComponentByKey(key, getFormState(id)?.components ?? []);
  const update = (updates: FieldUpdate[]) => store.dispatch(updateComponents(updates, id));

  /** Checks a field that the member has left, and moves the focus unless they have typed something since. */
  async function leave(key: string, goesOn: boolean) {
    const field = find(key);
    if (!field) return;
    const before = entered;
    const { validate, nextComponent } = await checkField(field, id);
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
      const field = find(key);
      update([{ key, data: { ...field?.data, currentValue } }]);
      const isLast = getFormState(id)?.lastEntry === key;
      if (field && takesKeyboard(field.type) && !isLast) store.dispatch(setParams({ lastEntry: key }, id));
    },
    removeAlert: (key: string) => {
      update([{ key, alert: false }]);
    },
  };
}

export type Controller = ReturnType<typeof createController>;
