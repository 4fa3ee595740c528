/*
 * Draws the options for both radio and checkbox fields, and the notice for when there are none.
 * The parent decides what is chosen, how the mark looks and what a press does; the list itself
 * keeps no state. The definition's `inline` switches between rows under each other and one row
 * that scrolls sideways.
 */
import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { says } from '../../src/platform/screenReader';
import type { Option } from '../types';
import { Sans, useColors } from '../ui';
import { spokenLabel } from './TitledField';
import type { FieldProps } from './types';

interface ChoiceListProps extends Pick<FieldProps, 'component' | 'idForm' | 'required' | 'disabled' | 'spokenRef'> {
  options: Option[];
  role: 'radio' | 'checkbox';
  /**
   * Asked twice per option at each render, for the screen reader and for the mark, so it should
   * stay cheap and free of side effects.
   */
  isChosen(option: Option): boolean;
  /** The circle or box before an option. */
  mark(chosen: boolean): ReactNode;
  /**
   * Also called for an option that is already chosen; whether that clears it is up to the parent.
   */
  onChoose(option: Option): void;
}

/** Options under each other, with their help texts, or in one row that scrolls. */
export function ChoiceList({ options, role, isChosen, mark, onChoose, ...field }: ChoiceListProps) {
  const { component, idForm, disabled } = field;
  const { text, textTitle } = useColors(idForm);
  // The key joins value and label, so two options may share one of them but not both. With the
  // label hidden, the first option takes `spokenRef`.
  const rows = options.map((option, index) => (
    <Pressable
      ref={component.hideLabel && index === 0 ? field.spokenRef : undefined}
      key={`${option.value} ${option.label}`}
      {...says.choice(role, isChosen(option))}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={() => onChoose(option)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      {mark(isChosen(option))}
      <View style={!component.inline && styles.texts}>
        <Sans style={[styles.label, { color: disabled ? text.disabled : textTitle }]}>{option.label}</Sans>
        {!component.inline && option.dataHelp && (
          <Sans style={[styles.help, { color: text.help }]}>{option.dataHelp}</Sans>
        )}
      </View>
    </Pressable>
  ));
  // The group carries the field's spoken label, so the options are announced as belonging to one
  // question.
  return (
    <View role={role === 'radio' ? 'radiogroup' : 'group'} aria-label={spokenLabel(field)}>
      {component.inline ? (
        <ScrollView horizontal keyboardShouldPersistTaps="handled" contentContainerStyle={styles.inline}>
          {rows}
        </ScrollView>
      ) : (
        rows
      )}
    </View>
  );
}

/** Shown when the form has brought no options. */
export function NoOptions({ idForm }: Pick<FieldProps, 'idForm'>) {
  const { disable } = useColors(idForm);
  return <Sans style={[styles.empty, { backgroundColor: disable }]}> Não foi possível carregar as opções. </Sans>;
}

/**
 * `texts` fills the rest of the row so that long labels wrap; it is left out inline, where a
 * scrolling row has no fixed width to fill.
 */
const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 6 },
  pressed: { opacity: 0.6 },
  texts: { flex: 1 },
  label: { fontSize: 16 },
  help: { fontSize: 12 },
  inline: { gap: 20 },
  empty: { marginTop: 8, padding: 12, borderRadius: 4, fontSize: 14 },
});
