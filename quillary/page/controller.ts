import type { ComponentRef } from 'react';
import { Keyboard, type View } from 'react-native';
import { applyEvents, findComponentByKey, flatFields, isSameValue } from '../events';
import type { TextFieldHandle } from '../fields/types';
import { isDisabled, isHidden } from '../rules';
import { getFormState, store, updateComponents } from '../store';
import type { Field, FieldUpdate, FormBuilderParams } from '../types';
import { validate } from '../validation';
import { takesKeyboard } from './fieldTypes';
import { scrollTo } from './scrolling';

/** Time that the keyboard takes to open or close. */
const KEYBOARD_DELAY = 650;

const getDelayByType = (type: string, previousType = 'text') =>
  takesKeyboard(type) === takesKeyboard(previousType) ? 0 : KEYBOARD_DELAY;

/** What the page does for its fields: stores their values, checks them and moves the focus from one to the next. */
export function createController(id: string, scrollRef: FormBuilderParams['scrollRef']) {
  const views = new Map<string, ComponentRef<typeof View> | null>();
  const entries = new Map<string, TextFieldHandle | null>();
  let scrolling: ReturnType<typeof setTimeout>;
  /** How often the member has entered something. */
  let entered = 0;

  const components = () => getFormState(id)?.components ?? [];
  const find = (key: string) => findComponentByKey(key, components());
  const update = (updates: FieldUpdate[]) => store.dispatch(updateComponents(updates, id));

  function isShown(field: Field) {
    const form = getFormState(id);
    const group = components().find((entry) => entry.components?.includes(field));
    return form !== undefined && !isHidden(field, form) && !(group && isHidden(group, form));
  }

  function show(key: string, delay = 0) {
    clearTimeout(scrolling);
    scrolling = setTimeout(() => scrollTo(views.get(key), scrollRef), delay);
  }

  /** Scrolls the field into place once the keyboard stands still. */
  const handleFocus = ({ key }: Field, delay = KEYBOARD_DELAY) => show(key, delay);

  function navigationToNext(index: number, previousType?: string, automatic = true) {
    const form = getFormState(id);
    const field = flatFields(components())[index];
    if (!form || !field) return Keyboard.dismiss();
    if (automatic && !isShown(field)) return navigationToNext(index + 1);
    if (takesKeyboard(field.type) && isShown(field) && !isDisabled(field, form)) entries.get(field.key)?.focus();
    else Keyboard.dismiss();
    handleFocus(field, getDelayByType(field.type, previousType));
  }

  /** Goes to the field that an event names, else from an entry to the field after it. */
  function selectNext(field: Field, next: Field | false) {
    const fields = flatFields(components());
    const indexOf = ({ key }: Field) => fields.findIndex((other) => other.key === key);
    if (next) return navigationToNext(indexOf(next), field.type, false);
    const index = indexOf(field) + 1;
    if (index >= fields.length) return Keyboard.dismiss();
    if (takesKeyboard(field.type)) navigationToNext(index, field.type);
  }

  /** Checks a field and, when it passes, runs its event. The field's own messages are written last. */
  async function applyBasicRules(field: Field): Promise<{ validate: boolean; nextComponent: Field | false }> {
    const form = getFormState(id);
    const error = form ? validate(field, form) : false;
    if (error) {
      update([{ key: field.key, error }]);
      return { validate: true, nextComponent: false };
    }
    const result = await applyEvents(field, id);
    // An answer about a value that has been changed since is none about the new one.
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

  /** The member has finished a field. Who types on while its event runs keeps the keyboard where it is. */
  async function submit(key: string) {
    const field = find(key);
    if (!field) return;
    const before = entered;
    const { validate, nextComponent } = await applyBasicRules(field);
    if (validate && entered === before) selectNext(field, nextComponent);
  }

  /** The member has left a field, perhaps for another one: only an event moves the focus now. */
  async function blur(key: string) {
    const field = find(key);
    if (!field) return;
    const before = entered;
    const { validate, nextComponent } = await applyBasicRules(field);
    if (validate && nextComponent && entered === before) selectNext(field, nextComponent);
  }

  function change(key: string, currentValue: unknown) {
    entered++;
    update([{ key, data: { ...find(key)?.data, currentValue } }]);
  }

  return {
    show,
    handleFocus,
    submit,
    blur,
    change,
    removeAlert: (key: string) => {
      update([{ key, alert: false }]);
    },
    placeView: (key: string, view: ComponentRef<typeof View> | null) => {
      views.set(key, view);
    },
    placeEntry: (key: string, entry: TextFieldHandle | null) => {
      entries.set(key, entry);
    },
  };
}

export type Controller = ReturnType<typeof createController>;
