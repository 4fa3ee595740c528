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
import type { Field } from '../types';

/** Fields with a text entry: the page gives them the keyboard. */
const entries = new Map<string, ComponentType<TextFieldProps>>([
  ['text', InputTextComponent],
  ['textarea', InputTextareaComponent],
  ['number', InputNumberComponent],
  ['datepicker', InputDateComponent],
  ['password', InputPasswordComponent],
]);

const choices = new Map<string, ComponentType<ChoiceFieldProps>>([
  ['radio', RadioButtonComponent],
  ['checkbox', CheckboxComponent],
  ['checkbox-single', CheckboxSingleComponent],
  ['help-block', TextComponent],
  ['select', SelectComponent],
  ['select-api', SelectApiComponent],
  ['select-resource', SelectResourceComponent],
  ['file', UploadComponent],
]);

/** Choice of several options; a change is stored without a check. */
const multiples = new Map<string, ComponentType<ChoiceFieldProps>>([
  ['select', MultiSelectComponent],
  ['select-api', MultiSelectApiComponent],
  ['select-resource', MultiSelectResourceComponent],
]);

export const takesKeyboard = (type: string) => entries.has(type);
export const entryOf = ({ type }: Field) => entries.get(type);
export const isMultiple = ({ type, isMultiselect }: Field) => Boolean(isMultiselect) && multiples.has(type);
export const choiceOf = (field: Field) => (isMultiple(field) ? multiples : choices).get(field.type);
