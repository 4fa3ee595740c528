/*
 * Draws one field by its key: it reads the record from the store, applies the rules, and picks the
 * component for the field's type. What the member does goes back through the controller, which
 * stores values, checks them and moves the focus. The views are handed to the controller under the
 * same key, so that it can scroll to them or focus them later.
 */
import { memo } from 'react';
import { View } from 'react-native';
import type { Spoken } from '../../src/platform/screenReader';
import { findComponentByKey, isKnownType } from '../events';
import { UnknownField } from '../fields/UnknownField';
import { useForm } from '../store';
import type { FormAuth, FormState } from '../types';
import type { Controller } from './controller';
import { choiceOf, entryOf, isMultiple } from './fieldTypes';
import { useRules } from './useRules';

export interface FormFieldProps {
  fieldKey: string;
  idForm: string;
  auth: FormAuth | null;
  controller: Controller;
}

/** One field. It subscribes to its own record and rules only, so that typing in other fields doesn't redraw it. */
export const FormField = memo(({ fieldKey: key, idForm, auth, controller }: FormFieldProps) => {
  const find = (form: FormState | undefined) => form && findComponentByKey(key, form.components);
  const component = useForm(idForm, find);
  const { hidden, required, disabled } = useRules(idForm, find);
  // This comes after the hooks, which must run in the same order at each drawing, also while the
  // field is hidden.
  if (!component || hidden) return null;

  const onChangeText = (value: unknown) => controller.changeComponent(key, value);
  const onSubmitEditing = () => controller.submit(key);
  const props = {
    component,
    idForm,
    auth,
    required,
    disabled,
    editable: !disabled,
    onChangeText,
    onSubmitEditing,
    onBlurComponent: () => controller.blur(key),
    handleFocus: controller.handleFocus,
    removeAlert: controller.removeAlert,
    spokenRef: (view: Spoken | null) => controller.placeSpoken(key, view),
  };
  // The value is stored before the submit, because the check reads the field from the store. The
  // change is also counted by then, so it doesn't pass for newer typing that would keep the focus
  // from moving on.
  const choose = (value: unknown) => {
    onChangeText(value);
    onSubmitEditing();
  };
  const Entry = entryOf(component);
  const Choice = choiceOf(component);
  return (
    <View ref={(view) => controller.placeView(key, view)}>
      {Entry && <Entry {...props} ref={(entry) => controller.placeEntry(key, entry)} />}
      {Choice && <Choice {...props} onChange={isMultiple(component) ? onChangeText : choose} />}
      {!isKnownType(component) && component.error && <UnknownField {...props} />}
    </View>
  );
});
