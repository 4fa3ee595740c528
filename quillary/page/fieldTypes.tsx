/*
 * Maps each field type to the component that draws it, and answers the page's questions about that
 * type from the same table. A type has either a text entry, which can hold the keyboard, or a
 * choice, which may have a second component for several options. The drawing of a field and the
 * timing of focus moves both rest on this split, so a type's place in the table decides more than
 * its looks.
 */
import type { ComponentType } from 'react';
import { CheckboxComponent } from '../fields/CheckboxComponent';
import { CheckboxSingleComponent } from '../fields/CheckboxSingleComponent';
import { UploadComponent } from '../fields/file/UploadComponent';
import { InputDateComponent } from '../fields/InputDateComponent';
import { InputNumberComponent } from '../fields/InputNumberComponent';
import { InputPasswordComponent } from '../fields/InputPasswordComponent';
import { InputTextareaComponent } from '../fields/InputTextareaComponent';
import { InputTextComponent } from '../fields/InputTextComponent';
import { RadioButtonComponent } from '../fields/RadioButtonComponent';
import { MultiSelectApiComponent, SelectApiComponent } from '../fields/SelectApiComponent';
import { MultiSelectComponent, SelectComponent } from '../fields/SelectComponent';
import { MultiSelectResourceComponent, SelectResourceComponent } from '../fields/SelectResourceComponent';
import { TextComponent } from '../fields/TextComponent';
import type { ChoiceFieldProps, TextFieldProps } from '../fields/types';
import { byType } from '../helpers/byType';
import type { Field } from '../types';

interface Entry {
  /** Has a text entry: the page gives it the keyboard. */
  entry: ComponentType<TextFieldProps>;
}

/**
 * Gets an `onChange` from the page but no ref for the focus, so moving here closes the keyboard.
 */
interface Choice {
  choice: ComponentType<ChoiceFieldProps>;
  /** For the choice of several options; a change is stored without a check. */
  multiple?: ComponentType<ChoiceFieldProps>;
}

/**
 * A type must not have both `entry` and `choice`, because the page would draw both. Even
 * "help-block", listed as a choice, counts as a field without a keyboard: going there from a text
 * waits 650 ms before scrolling, while text to number waits 0.
 */
const views = byType<Entry | Choice>({
  text: { entry: InputTextComponent },
  textarea: { entry: InputTextareaComponent },
  number: { entry: InputNumberComponent },
  datepicker: { entry: InputDateComponent },
  password: { entry: InputPasswordComponent },
  radio: { choice: RadioButtonComponent },
  checkbox: { choice: CheckboxComponent },
  'checkbox-single': { choice: CheckboxSingleComponent },
  'help-block': { choice: TextComponent },
  select: { choice: SelectComponent, multiple: MultiSelectComponent },
  'select-api': { choice: SelectApiComponent, multiple: MultiSelectApiComponent },
  'select-resource': { choice: SelectResourceComponent, multiple: MultiSelectResourceComponent },
  file: { choice: UploadComponent },
});

/**
 * A type that isn't in the table gives an empty object, so the lookups below yield undefined or
 * false instead of failing.
 */
const viewOf = (type: string): Partial<Entry & Choice> => views.get(type) ?? {};

export const entryOf = ({ type }: Field) => viewOf(type).entry;
export const takesKeyboard = (type: string) => Boolean(viewOf(type).entry);
/**
 * The field's flag alone isn't enough. A "select" with `isMultiselect` gets
 * `MultiSelectComponent`, but a "radio" with it has no `multiple` and stays a single choice, which
 * is submitted at each change.
 */
export const isMultiple = ({ type, isMultiselect }: Field) => Boolean(isMultiselect && viewOf(type).multiple);
export const choiceOf = (field: Field) => viewOf(field.type)[isMultiple(field) ? 'multiple' : 'choice'];
