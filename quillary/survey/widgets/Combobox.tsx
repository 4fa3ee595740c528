/*
 * Shows a single choice as a closed box that opens a full-screen list. The chosen option is
 * derived from currentValue, and the only state here is whether the list is open. A choice is
 * reported through onSelection before the list closes, and the box shows it once the new value
 * returns through the props.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { Option } from '../../types';
import { IconArrowDropDown, Sans } from '../../ui';
import { readable } from '../../ui/readable';
import { findOption } from '../questions';
import { Chooser, PROMPT } from './Chooser';
import { Frame } from './Frame';
import { shadesOf } from './shades';
import type { OptionsProps } from './types';

interface ComboboxProps extends OptionsProps<Option> {
  /** The small title above the chosen option. */
  inputTitle: string;
}

export function Combobox({ inputTitle, options, onSelection, ...widget }: ComboboxProps) {
  const { title, primaryColor, errorColor, error, currentValue } = widget;
  const [isOpen, setIsOpen] = useState(false);
  // Undefined if the answer is empty or matches no option; the box then shows the prompt.
  const chosen = findOption(options, currentValue);
  // An error recolours the box, the arrow and the shown text. The small title and the line under a
  // chosen option keep the primary colour.
  const { accent, tint, text } = shadesOf(error ? errorColor : primaryColor);
  // The border is there even when it blends into the background, so the box doesn't change size
  // when its bottom line appears.
  const colours = { backgroundColor: tint, borderColor: tint, borderBottomColor: chosen ? primaryColor : tint };
  const shown = chosen?.label ?? PROMPT;
  const choose = (option: Option) => {
    onSelection(option);
    setIsOpen(false);
  };
  // The spoken label joins the question and the shown option, since the box alone doesn't name the
  // question. It also holds the full text when the single line on screen is cut off.
  return (
    <Frame {...widget} errorLine="below">
      <TouchableOpacity
        accessibilityRole="button"
        aria-label={title ? `${title}, ${shown}` : shown}
        onPress={() => setIsOpen(true)}
        style={[styles.box, colours]}
      >
        <View style={[styles.texts, chosen && styles.filled]}>
          {chosen && <Sans style={[styles.title, { color: readable(primaryColor) }]}>{inputTitle}</Sans>}
          <Sans numberOfLines={1} style={[styles.value, (error || !chosen) && { color: text }]}>
            {shown}
          </Sans>
        </View>
        <IconArrowDropDown fill={accent} />
      </TouchableOpacity>
      <Chooser
        visible={isOpen}
        options={options}
        chosen={chosen}
        primaryColor={primaryColor}
        onChoose={choose}
        onClose={() => setIsOpen(false)}
      />
    </Frame>
  );
}

/**
 * The box keeps its height when an option is chosen: 20 + 22 + 20 = 62 without the small title,
 * and 10 + 20 + 22 + 10 = 62 with it.
 */
const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 15, borderWidth: 1, borderRadius: 4 },
  texts: { flex: 1, paddingVertical: 20 },
  filled: { paddingVertical: 10 },
  title: { fontSize: 12, lineHeight: 20 },
  value: { fontSize: 16, lineHeight: 22 },
});
