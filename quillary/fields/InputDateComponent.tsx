/*
 * Lets the member type a date into a text box that writes the slashes itself. What is typed passes
 * through `takeIn` on its way to the form, and the form's value passes through `write` on its way
 * back to the screen.
 */
import { StyleSheet, View } from 'react-native';
import { mask } from '../helpers/mask';
import { IconDate, useColors } from '../ui';
import { MAX_LENGTH } from './entrySettings';
import { TextBox } from './TextBox';
import { takeInMasked } from './takeIn';
import type { TextFieldProps } from './types';

const MASK = '##/##/####';
const write = (typed: string) => mask(typed, MASK);

/** A date, always typed. The form keeps its digits alone. */
export function InputDateComponent(props: TextFieldProps) {
  const { component, idForm } = props;
  const { primary } = useColors(idForm);
  // The value 31122024 shows as 31/12/2024; a missing value shows as an empty box.
  const text = write(String(component.data?.currentValue ?? ''));
  return (
    <TextBox
      {...props}
      text={text}
      write={write}
      takeIn={(change) => mask(takeInMasked(change, MASK), MASK, false)}
      entry={{ keyboardType: 'numeric', maxLength: MAX_LENGTH }}
      trailing={
        <View style={styles.icon}>
          <IconDate fill={primary} />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ icon: { justifyContent: 'center' } });
