import { StyleSheet, View } from 'react-native';
import { useForm } from '../store';
import type { Field, FormState } from '../types';
import { Sans, useColors } from '../ui';
import { FormField, type FormFieldProps } from './FormField';
import { useRules } from './useRules';

type FormGroupProps = Omit<FormFieldProps, 'fieldKey'> & {
  /** The group's place among the form's entries. */
  index: number;
};

type Entries = readonly Field[];
const none: Entries = [];

/** Whether both lists have the same fields and groups in the same order, whatever the fields hold. */
export const isSameOutline = (a: Entries = none, b: Entries = none) =>
  a.length === b.length && a.every(({ key, type }, index) => b[index].key === key && b[index].type === type);

/** Typing in one of its fields doesn't draw the group again. */
const isSameGroup = (a?: Field, b?: Field) =>
  a?.label === b?.label &&
  a?.description === b?.description &&
  a?.hideLabel === b?.hideLabel &&
  isSameOutline(a?.components, b?.components);

/** Fields that belong together, under a title. */
export function FormGroup({ index, ...props }: FormGroupProps) {
  const find = (form: FormState | undefined) => form?.components[index];
  const group = useForm(props.idForm, find, isSameGroup);
  const { hidden } = useRules(props.idForm, find);
  const { text } = useColors(props.idForm);
  if (!group || hidden) return null;
  return (
    <View style={styles.group}>
      {!group.hideLabel && (
        <View style={styles.band}>
          <Sans font="SemiBold" accessibilityRole="header" style={styles.title}>
            {group.label}
          </Sans>
          {group.description && <Sans style={[styles.description, { color: text.help }]}>{group.description}</Sans>}
        </View>
      )}
      {group.components?.map(({ key }) => (
        <FormField key={key} fieldKey={key} {...props} />
      ))}
    </View>
  );
}

const GREY = '#f2f2f2';
const styles = StyleSheet.create({
  group: { borderTopWidth: 3, borderBottomWidth: 3, borderColor: GREY },
  band: { marginTop: -6, paddingVertical: 10, paddingHorizontal: 15, backgroundColor: GREY },
  title: { fontSize: 16 },
  description: { marginTop: 2, fontSize: 11 },
});
