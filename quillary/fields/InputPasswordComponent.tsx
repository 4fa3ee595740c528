/*
 * Draws a text box for a password, with a button that shows or hides the characters. The text
 * itself lives in the form; the component keeps just the visibility and the autofill hint. Both
 * last as long as the component is mounted, so a newly mounted field starts hidden.
 */
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { getFormState } from '../store';
import { IconEyesOff, IconEyesOn, useColors } from '../ui';
import { autofillOf, MAX_LENGTH } from './entrySettings';
import { Description } from './Messages';
import { TextBox } from './TextBox';
import type { TextFieldProps } from './types';

/** A text whose characters are hidden until the member asks for them. */
export function InputPasswordComponent(props: TextFieldProps) {
  const { component, idForm, editable } = props;
  const [security, setSecurity] = useState(true);
  // Worked out once, at the first render, so the hint stays the same while the form's state
  // changes.
  const [autoComplete] = useState(() => autofillOf(component, getFormState(idForm)));
  const { primary, error40, dark } = useColors(idForm);
  const active = component.error ? error40 : primary;
  // The icon and its label tell what a press will do, not the present state: the open eye stands
  // there while the text is hidden.
  const Icon = security ? IconEyesOn : IconEyesOff;
  // A `maxLength` of 0 counts as no limit of its own and falls back to MAX_LENGTH.
  return (
    <TextBox
      {...props}
      text={String(component.data?.currentValue ?? '')}
      entry={{
        autoComplete,
        secureTextEntry: security,
        autoCapitalize: 'none',
        autoCorrect: false,
        maxLength: component.validate?.maxLength || MAX_LENGTH,
      }}
      trailing={
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={security ? 'Mostrar senha' : 'Ocultar senha'}
          onPress={() => setSecurity(!security)}
          style={styles.eye}
        >
          <Icon fill={editable ? active : dark} />
        </Pressable>
      }
      footer={<Description {...props} numberOfLines={2} />}
    />
  );
}

const styles = StyleSheet.create({
  eye: { width: 44, marginRight: -10, alignItems: 'center', justifyContent: 'center' },
});
