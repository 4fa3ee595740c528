/*
 * Draws one box with its text and passes on true or false when it is pressed. Whether it is ticked
 * comes from the form's value at each render, so a press shows only once the form has taken the
 * new value.
 */
import { Pressable, StyleSheet } from 'react-native';
import { says } from '../../src/platform/screenReader';
import { IconCheckboxOff, IconCheckboxOn, Sans, useColors } from '../ui';
import { AlertRow, ErrorRow } from './Messages';
import { spokenLabel, TitledField } from './TitledField';
import type { ChoiceFieldProps } from './types';

/** One box to tick, with its text. */
export function CheckboxSingleComponent(props: ChoiceFieldProps) {
  const { component, idForm, disabled, onChange } = props;
  const { primary, dark40, textTitle } = useColors(idForm);
  const { currentValue, textValue } = component.data ?? {};
  // A field without a value yet, or with null or '', counts as not ticked, so its first press
  // gives true.
  const ticked = Boolean(currentValue);
  // With the label hidden, the box itself takes `spokenRef`. Its spoken name joins the field's
  // label and the text, leaving out whichever is empty.
  return (
    <TitledField {...props}>
      <Pressable
        ref={component.hideLabel ? props.spokenRef : undefined}
        {...says.choice('checkbox', ticked)}
        aria-disabled={disabled}
        aria-label={[spokenLabel(props), textValue].filter(Boolean).join('. ')}
        disabled={disabled}
        onPress={() => onChange(!ticked)}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        {ticked ? <IconCheckboxOn fill={primary} /> : <IconCheckboxOff fill={dark40} />}
        <Sans style={[styles.text, { color: textTitle }]}>{textValue}</Sans>
      </Pressable>
      <ErrorRow {...props} />
      <AlertRow {...props} />
    </TitledField>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 6 },
  pressed: { opacity: 0.6 },
  text: { flex: 1, fontSize: 14 },
});
