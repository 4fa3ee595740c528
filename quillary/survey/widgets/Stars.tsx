/*
 * Draws a rating question as a row of stars within a `Frame`. The stored answer decides which
 * stars are filled, and a press reports that star's rating through `onSelection`; no state is kept
 * here.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { says } from '../../../src/platform/screenReader';
import { IconStar, IconStarOutline } from '../../ui';
import { RATINGS } from '../questions';
import { Frame } from './Frame';
import type { ChoiceProps } from './types';

export function Stars({ onSelection, ...widget }: ChoiceProps<number>) {
  // A stored "4" counts as 4. An undefined answer becomes NaN, with which every comparison below
  // is false, so all stars stay outlined.
  const chosen = Number(widget.currentValue);
  return (
    <Frame {...widget} errorLine="above">
      <View role="radiogroup" aria-label={widget.title} style={styles.row}>
        {RATINGS.map((rating) => {
          // Filling and choosing differ: with an answer of 3, stars 1 to 3 are filled, but just
          // star 3 is the chosen radio button for screen readers.
          const Star = rating <= chosen ? IconStar : IconStarOutline;
          return (
            <TouchableOpacity
              key={rating}
              {...says.choice('radio', rating === chosen)}
              aria-label={rating === 1 ? '1 estrela' : `${rating} estrelas`}
              onPress={() => onSelection(rating)}
            >
              <Star fill={widget.primaryColor} width={56} height={56} />
            </TouchableOpacity>
          );
        })}
      </View>
    </Frame>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'center', gap: 2, marginTop: 12 } });
