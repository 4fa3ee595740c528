/*
 * Draws the box that stands for a select field while its list is closed, and passes a press on to
 * `onPress`. The presence of `text` decides the layout: with a choice the label shrinks and moves
 * above the chosen text and an underline appears, without one the label stands alone in full size.
 * `getShades` picks the matching colours. The component keeps no state, so what it shows follows
 * from its props.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { type Colors, IconArrowDropDown, Sans, useColors } from '../../ui';
import { boxTitle, spokenLabel } from '../TitledField';
import type { ChoiceFieldProps } from '../types';

interface ClosedFieldProps extends ChoiceFieldProps {
  /** What was chosen; nothing without a choice. */
  text?: string;
  onPress(): void;
}

/** A select field while its list is closed. */
export function ClosedField({ text, onPress, ...props }: ClosedFieldProps) {
  const { component, idForm, disabled } = props;
  const colors = useColors(idForm);
  // Only undefined means no choice, so a chosen option with a blank title still gets the small
  // label and the underline.
  const hasChoice = text !== undefined;
  const shades = getShades(colors, disabled, Boolean(component.error), hasChoice);
  return (
    <Pressable
      ref={props.spokenRef}
      role="button"
      aria-label={spokenLabel(props, text)}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.box, { backgroundColor: shades.box }, pressed && styles.pressed]}
    >
      <View style={styles.texts}>
        <Sans style={[styles.label, hasChoice && styles.labelAbove, { color: shades.label }]}>{boxTitle(props)}</Sans>
        {hasChoice && (
          <Sans numberOfLines={1} style={[styles.value, { color: colors.textInput }]}>
            {text}
          </Sans>
        )}
      </View>
      <IconArrowDropDown fill={disabled ? colors.faint : colors.primary} />
      {hasChoice && <View style={[styles.underline, { backgroundColor: shades.underline }]} />}
    </Pressable>
  );
}

/**
 * The order of the checks is the precedence: a disabled field that also has an error looks
 * disabled.
 */
function getShades({ text, ...colors }: Colors, disabled: boolean, hasError: boolean, hasChoice: boolean) {
  if (disabled) return { box: colors.disable, label: text.disabled, underline: colors.dark20 };
  if (hasError) return { box: colors.error8, label: text.error, underline: colors.error };
  // The underline is drawn only with a choice, so a field without one shows an error by its box
  // and label alone.
  return { box: colors.primary8, label: hasChoice ? text.title : text.hint, underline: colors.primary };
}

const styles = StyleSheet.create({
  box: {
    minHeight: 56,
    paddingVertical: 7,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 15,
    borderRadius: 4,
    overflow: 'hidden',
  },
  pressed: { opacity: 0.6 },
  texts: { flex: 1 },
  label: { fontSize: 16 },
  labelAbove: { marginBottom: 3, fontSize: 12 },
  value: { fontSize: 16 },
  underline: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 2 },
});
