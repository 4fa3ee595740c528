/*
 * Draws a question whose answer is a number from a range, as a wrapping row of buttons that act as
 * one radio group. A press reports its number through `onSelection`; the button is filled once
 * that number comes back as `currentValue`, as no choice is kept here.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { says } from '../../../src/platform/screenReader';
import { fixed } from '../../ui/colors';
import { countFrom } from '../questions';
import { Frame } from './Frame';
import type { ChoiceProps } from './types';

interface RangeValuesProps extends ChoiceProps<number> {
  start: number;
  end: number;
}

/**
 * `start`, `end` and `onSelection` are taken out first, so the `Frame` gets just the props that
 * all widgets share.
 */
export function RangeValues({ start, end, onSelection, ...widget }: RangeValuesProps) {
  const { title, primaryColor, currentValue } = widget;
  return (
    <Frame {...widget} errorLine="above">
      <View role="radiogroup" aria-label={title} style={styles.rows}>
        {countFrom(start, end).map((number) => {
          // Compared as texts, so a stored 7 and a stored "7" both mark button 7. An empty answer
          // marks none, whereas `Number('')` would give 0 and mark a button 0.
          const isChosen = String(number) === String(currentValue);
          return (
            <TouchableOpacity
              key={number}
              {...says.choice('radio', isChosen)}
              onPress={() => onSelection(number)}
              style={[styles.button, { borderColor: primaryColor }, isChosen && { backgroundColor: primaryColor }]}
            >
              <Text style={[styles.number, { color: isChosen ? fixed.light : primaryColor }]}>{number}</Text>
            </TouchableOpacity>
          );
        })}
      </View>
    </Frame>
  );
}

/**
 * The sizes are minimums, so a button can grow with a longer number or larger text.
 */
const styles = StyleSheet.create({
  rows: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', columnGap: 6, rowGap: 12 },
  button: {
    minWidth: 54,
    minHeight: 54,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 10,
  },
  number: { fontSize: 25, fontWeight: 'bold' },
});
