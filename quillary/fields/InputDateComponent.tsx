import { StyleSheet, View } from 'react-native';
import { mask } from '../helpers/mask';
import { IconDate, useColors } from '../ui';
import { TextBox } from './TextBox';
import type { TextFieldProps } from './types';

const DIGITS = 8;
const write = (typed: string) => mask(typed, '##/##/####');

/** A date, always typed. The form keeps its digits alone. */
export function InputDateComponent(props: TextFieldProps) {
  const { component, idForm, onChangeText } = props;
  const { primary } = useColors(idForm);
  return (
    <TextBox
      {...props}
      text={write(String(component.data?.currentValue ?? ''))}
      write={write}
      onText={(typed) => onChangeText(typed.replace(/\D/g, '').slice(0, DIGITS))}
      entry={{ keyboardType: 'numeric', maxLength: 10 }}
      trailing={
        <View style={styles.icon}>
          <IconDate fill={primary} />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ icon: { justifyContent: 'center' } });
