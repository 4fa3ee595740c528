import { StyleSheet, View } from 'react-native';
import { Sans, useColors } from '../ui';
import { keyboardOf } from './entrySettings';
import { Description } from './Messages';
import { TextBox } from './TextBox';
import type { TextFieldProps } from './types';

/** Several lines of text, with a count when their length has a limit. */
export function InputTextareaComponent(props: TextFieldProps) {
  const { component, idForm } = props;
  const { text: shades } = useColors(idForm);
  const text = String(component.data?.currentValue ?? '');
  const maxLength = component.validate?.maxLength || undefined;
  return (
    <TextBox
      {...props}
      height={119}
      text={text}
      entry={{
        ...keyboardOf(component),
        maxLength,
        multiline: true,
        numberOfLines: Number.parseInt(String(component.rows), 10) || undefined,
        // The return key ends the entry; browsers know only the older of the two names.
        submitBehavior: 'blurAndSubmit',
        blurOnSubmit: true,
      }}
      footer={
        <View style={styles.footer}>
          <View style={styles.description}>
            <Description {...props} numberOfLines={2} />
          </View>
          {Boolean(maxLength) && (
            <Sans style={[styles.count, { color: shades.help }]}>{`${text.length}/${maxLength}`}</Sans>
          )}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  footer: { flexDirection: 'row' },
  description: { flex: 1 },
  count: { marginTop: 4, fontSize: 12 },
});
