/*
 * Picks the widget for one survey question by its type and hands it the stored answer, the colours
 * and the error. What the member enters goes back through onChange with the question's key, so
 * this component holds no state of its own. It is memoized, so a page is drawn again when one of
 * its props changes by reference; a caller keeps the other pages still by passing the same
 * question object, error object and callback.
 */
import { memo } from 'react';
import type { Field, FormBuilderParams } from '../types';
import { optionsOf, rangeOf, type StepError, validateComponent } from './questions';
import { CheckBox, RadioOptions } from './widgets/Choices';
import { Combobox } from './widgets/Combobox';
import { Frame } from './widgets/Frame';
import { Input, TextArea } from './widgets/Input';
import { RangeValues } from './widgets/RangeValues';
import { Stars } from './widgets/Stars';
import { Text } from './widgets/Text';
import type { WidgetProps } from './widgets/types';
import { Upload } from './widgets/Upload';

interface QuestionProps extends Pick<FormBuilderParams, 'auth' | 'enviroment'>, Pick<WidgetProps, 'headingRef'> {
  question: Field;
  primaryColor: string;
  errorColor: string;
  stepError: StepError;
  onChange(key: string, value: unknown): void;
}

/** The widget of a question's type, with its stored answer. */
export const Question = memo(function Question(props: QuestionProps) {
  const { question, headingRef, primaryColor, errorColor, stepError, onChange, auth, enviroment } = props;
  const { key, type, typeText, label: title, description, validate, data } = question;
  // Binds the question's key, so that the widgets report nothing but a value.
  const record = (value: unknown) => onChange(key, value);
  // Most widgets take the error as a bare flag. Upload gets the whole stepError further down,
  // because its error may carry a message about the number of files.
  const widget = {
    title,
    description,
    primaryColor,
    errorColor,
    error: stepError.error,
    currentValue: data?.currentValue,
    headingRef,
  };
  const choice = { ...widget, onSelection: record };
  // Worked out for each type, even those without options: the list is empty when sourceValues
  // isn't an array, as with the bounds of a range.
  const options = optionsOf(question);

  switch (type) {
    case 'help-block':
      return <Text {...widget} label={title} />;
    case 'text':
      if (typeText === 'textarea') return <TextArea {...widget} inputTitle={title} onChangeText={record} />;
      return <Input {...widget} inputTitle={title} onChangeText={record} />;
    case 'radio':
      return <RadioOptions {...choice} options={options} />;
    case 'select-objective':
      // The key becomes the small title above the chosen option, while the label stays the heading
      // of the frame.
      return <Combobox {...choice} options={options} inputTitle={key} />;
    case 'multiple-answer':
      return <CheckBox {...choice} options={options} />;
    case 'range-value':
      return <RangeValues {...choice} {...rangeOf(question)} />;
    case 'rate-starts':
      return <Stars {...choice} />;
    case 'file':
      return (
        <Upload {...widget} {...{ auth, enviroment }} validateConfig={validate} error={stepError} onChange={record} />
      );
    // The bare error flag overrides the one in widget, so the notice shows at once and not just
    // after a failed step. Nothing here can record an answer, so the step's check keeps failing
    // and the member can't go on.
    default:
      // Only a newer version of the application has this type. A question without a need for an answer draws nothing.
      return (
        validateComponent(question).error && (
          <Frame
            {...widget}
            error
            message="Para continuar, atualize o seu aplicativo: esta pergunta precisa de uma versão mais nova."
            errorLine="below"
          />
        )
      );
  }
});
