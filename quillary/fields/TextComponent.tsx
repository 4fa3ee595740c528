import { StyleSheet } from 'react-native';
import { Sans, useColors } from '../ui';
import { TitledField } from './TitledField';
import type { FieldProps } from './types';

/** A text between the fields. */
export function TextComponent(props: FieldProps) {
  const { component, idForm } = props;
  const { textTitle } = useColors(idForm);
  return (
    <TitledField {...props}>
      <Sans style={[styles.text, { color: textTitle }]}>{String(component.data?.currentValue ?? '')}</Sans>
    </TitledField>
  );
}

const styles = StyleSheet.create({ text: { marginTop: 4, fontSize: 14, textAlign: 'justify' } });
