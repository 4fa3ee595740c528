import { Pressable, StyleSheet, View } from 'react-native';
import { useForm } from '../../store';
import type { FormState } from '../../types';
import { type Colors, IconAttachFile, Sans, useColors } from '../../ui';
import { AlertRow, Description, ErrorRow } from '../Messages';
import { boxTitle, spokenLabel } from '../TitledField';
import type { ChoiceFieldProps } from '../types';
import { usePanel } from './usePanel';

const getEnviromentFromForm = (form: FormState | undefined) => form?.enviroment || undefined;

/** A field for documents, which are sent through the upload panel. */
export function UploadComponent(props: ChoiceFieldProps) {
  const { component, idForm, disabled, auth, onChange } = props;
  const colors = useColors(idForm);
  const { open, countText, panel } = usePanel({
    auth,
    enviroment: useForm(idForm, getEnviromentFromForm),
    primaryColor: colors.primary,
    validate: component.validate,
    currentValue: component.data?.currentValue,
    onChange,
  });
  const shades = getShades(colors, Boolean(component.error));
  return (
    <View style={styles.field}>
      <Pressable
        ref={props.spokenRef}
        role="button"
        // The texts in the box say the rest.
        aria-label={props.required ? spokenLabel(props, countText) : undefined}
        disabled={disabled}
        onPress={open}
        style={({ pressed }) => [styles.box, { backgroundColor: shades.box }, pressed && styles.pressed]}
      >
        <View style={styles.texts}>
          <Sans
            style={countText ? [styles.labelAbove, { color: shades.title }] : [styles.label, { color: shades.hint }]}
          >
            {boxTitle(props)}
          </Sans>
          {countText && <Sans style={[styles.count, { color: colors.textInput }]}>{countText}</Sans>}
        </View>
        <IconAttachFile fill={disabled ? colors.faint : shades.accent} />
        {countText && <View style={[styles.underline, { backgroundColor: shades.accent }]} />}
      </Pressable>
      <Description {...props} />
      <ErrorRow {...props} />
      <AlertRow {...props} />
      {panel}
    </View>
  );
}

const getShades = ({ text, ...colors }: Colors, hasError: boolean) =>
  hasError
    ? { box: colors.error8, accent: colors.error, title: text.error, hint: text.errorHint }
    : { box: colors.primary8, accent: colors.primary, title: text.title, hint: text.hint };

const styles = StyleSheet.create({
  field: { marginHorizontal: 15, marginVertical: 10 },
  box: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 15,
    paddingVertical: 7,
    borderRadius: 4,
    overflow: 'hidden',
  },
  pressed: { opacity: 0.6 },
  texts: { flex: 1 },
  label: { fontSize: 16 },
  labelAbove: { marginBottom: 3, fontSize: 12 },
  count: { fontSize: 14 },
  underline: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 2 },
});
