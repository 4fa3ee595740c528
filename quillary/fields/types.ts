import type { Ref } from 'react';
import type { Spoken } from '../../src/platform/screenReader';
import type { Field, FormAuth } from '../types';

/**
 * What the form page gives every field component. A component holds no value of its own: it draws
 * `component.data.currentValue` and reports changes.
 */
export interface FieldProps {
  component: Field;
  /** Id of the form's state; `useColors(idForm)` gives the form's palette. */
  idForm: string;
  required: boolean;
  disabled: boolean;
  /** The opposite of `disabled`. */
  editable: boolean;
  auth: FormAuth | null;
  /** Stores the value without checking it. */
  onChangeText(value: unknown): void;
  /** The field got the keyboard: the page scrolls to it. */
  handleFocus(field: Field, delay?: number): void;
  /** The field lost the keyboard: the page checks it and runs its event. */
  onBlurComponent(): void;
  /** The member has pressed the return key: checks the field as `onBlur` does, and moves to the next one. */
  onSubmitEditing(): void;
  removeAlert(key: string): void;
  /** Where a screen reader goes if the field needs attention: its entry, its button or its title. */
  spokenRef: Ref<Spoken>;
}

/** A field whose choice is final at once: `onChange` stores the value and checks it. */
export interface ChoiceFieldProps extends FieldProps {
  onChange(value: unknown): void;
}

export interface TextFieldHandle {
  /** Gives the field the keyboard. */
  focus(): void;
}

/** A field with a text entry. */
export interface TextFieldProps extends FieldProps {
  ref?: Ref<TextFieldHandle>;
}
