/*
 * Draws questions with visible options, either for one choice or for several. Both kinds share the
 * same rows and differ in how they decide that an option is chosen, which mark they draw and what
 * a press reports. No choice is kept here: it is derived from currentValue at each render, and a
 * press sends the new answer up through onSelection.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { says } from '../../../src/platform/screenReader';
import type { Option } from '../../types';
import { IconCheckboxOff, IconCheckboxOn, Sans } from '../../ui';
import { fixed } from '../../ui/colors';
import { findOption } from '../questions';
import { Frame } from './Frame';
import type { OptionsProps } from './types';

export function RadioOptions(props: OptionsProps<Option>) {
  const { options, currentValue, primaryColor } = props;
  // This is the element of the list itself, even if the stored answer is a copy or only the value.
  // That is why the rows can be compared with it by identity, and why at most one option object
  // counts as chosen.
  const chosen = findOption(options, currentValue);
  const ring = (isChosen: boolean) => (
    <View style={[styles.ring, isChosen && { borderColor: primaryColor }]}>
      {isChosen && <View style={[styles.dot, { backgroundColor: primaryColor }]} />}
    </View>
  );
  return <Rows {...props} kind="radio" isChosen={(option) => option === chosen} mark={ring} />;
}

/** Reports the ticked options in the order in which they were ticked. */
export function CheckBox({ onSelection, ...props }: OptionsProps<Option[]>) {
  const { options, currentValue, primaryColor } = props;
  // Accepts a single answer as well as a list, and drops entries that match no option. With
  // options 1 and 2, the answer [2, 9] leaves just option 2, and an empty string leaves none.
  const ticked = [currentValue].flat().flatMap((answer) => findOption(options, answer) ?? []);
  const isTicked = ({ value }: Option) => ticked.some((option) => option.value === value);
  // Works by value, so options with equal values are ticked and cleared together. With [3, 1]
  // ticked, a press on 2 reports [3, 1, 2] and a press on 3 reports [1]. Clearing the last one
  // reports an empty list, which counts as a missing answer.
  const toggle = (option: Option) =>
    onSelection(isTicked(option) ? ticked.filter(({ value }) => value !== option.value) : [...ticked, option]);
  const box = (isChosen: boolean) =>
    isChosen ? (
      <IconCheckboxOn fill={primaryColor} {...boxSize} />
    ) : (
      <IconCheckboxOff fill={fixed.subtitle} {...boxSize} />
    );
  // The rows report one pressed option, so they get toggle in place of the callback that expects
  // the whole list.
  return <Rows {...props} kind="checkbox" isChosen={isTicked} mark={box} onSelection={toggle} />;
}

const boxSize = { width: 28, height: 28 };

interface RowsProps extends OptionsProps<Option> {
  kind: 'radio' | 'checkbox';
  isChosen(option: Option): boolean;
  mark(isChosen: boolean): ReactNode;
}

/**
 * What remains in widget goes to the frame. The row's key joins value and label, so options that
 * share a value but not a label still have distinct keys.
 */
function Rows({ options, kind, isChosen, mark, onSelection, ...widget }: RowsProps) {
  return (
    <Frame {...widget} errorLine="above">
      <View role={kind === 'radio' ? 'radiogroup' : 'group'} aria-label={widget.title}>
        {options.map((option) => (
          <Pressable
            key={`${option.value} ${option.label}`}
            {...says.choice(kind, isChosen(option))}
            onPress={() => onSelection(option)}
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
          >
            {mark(isChosen(option))}
            <Sans style={styles.label}>{option.label}</Sans>
          </Pressable>
        ))}
      </View>
    </Frame>
  );
}

/**
 * Each radius is half the side, which makes circles: 12 of 24 for the ring and 6 of 12 for the
 * dot.
 */
const styles = StyleSheet.create({
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  pressed: { opacity: 0.6 },
  label: { flex: 1, fontSize: 16 },
  ring: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: fixed.cinzaCC,
    backgroundColor: fixed.background,
  },
  dot: { width: 12, height: 12, borderRadius: 6 },
});
