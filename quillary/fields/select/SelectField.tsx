/*
 * Joins the closed box, the messages below it and the full-screen list, and keeps one piece of
 * state: whether the list is open. The choice itself lives in the form: a tap builds a new value,
 * hands it to `onChange`, and comes back through the props. A new single choice closes the list at
 * once, while several choices leave it open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AlertRow, Description, ErrorRow } from '../Messages';
import type { ChoiceFieldProps } from '../types';
import { ClosedField } from './ClosedField';
import { type OptionList, OptionsModal } from './OptionsModal';
import { isAmong, type SelectOption, storedOptions } from './options';

export interface SelectProps extends ChoiceFieldProps {
  /** Several options can be chosen. */
  multiple?: boolean;
}

interface SelectFieldProps extends SelectProps {
  list: OptionList;
  chosen: SelectOption[];
  /** For options that are part of the form: the member can change the choice, but not remove it. */
  fixed?: boolean;
  onOpen?(): void;
}

/**
 * Two chosen options give '2 selecionados'. Undefined tells ClosedField that there is no choice.
 */
const describe = (chosen: SelectOption[], multiple: boolean) => {
  if (chosen.length === 0) return undefined;
  if (!multiple) return chosen[0].label[0];
  return chosen.length === 1 ? '1 selecionado' : `${chosen.length} selecionados`;
};

/** A field that opens a full-screen list to choose one option, or several. */
export function SelectField({ list, chosen, multiple = false, fixed = false, onOpen, ...props }: SelectFieldProps) {
  const { component, onChange, onSubmitEditing } = props;
  const [isOpen, setIsOpen] = useState(false);

  const toggle = (option: SelectOption) => {
    // Starts from the stored options, not from `chosen`: `readChosen` drops an option whose label
    // it can't find, and a tap on another must not remove it from the form.
    const stored = storedOptions(component);
    const rest = stored.filter(({ value }) => value !== option.value);
    // A shorter `rest` means the option was stored: with 1 and 2 stored, a tap on 2 leaves 1, and
    // a tap on 3 adds it at the end.
    onChange(rest.length < stored.length ? rest : [...stored, option]);
  };

  const choose = (option: SelectOption) => {
    if (multiple) return toggle(option);
    // A second tap on the single choice removes it and leaves the list open.
    if (isAmong(chosen, option)) return onChange('');
    setIsOpen(false);
    if (!fixed) list.setSearch('');
    onChange([option]);
  };

  // The back action skips this, so it neither clears the search nor submits.
  const close = () => {
    setIsOpen(false);
    if (!multiple) return;
    list.setSearch('');
    onSubmitEditing();
  };

  return (
    <View style={styles.field}>
      <ClosedField
        {...props}
        text={describe(chosen, multiple)}
        onPress={() => {
          setIsOpen(true);
          onOpen?.();
        }}
      />
      <Description {...props} />
      <ErrorRow {...props} />
      <AlertRow {...props} />
      <OptionsModal
        {...props}
        visible={isOpen}
        multiple={multiple}
        list={list}
        chosen={chosen}
        isLocked={(option) => fixed && !multiple && isAmong(chosen, option)}
        onChoose={choose}
        onClose={close}
        onBack={() => setIsOpen(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ field: { marginHorizontal: 15, marginVertical: 10 } });
