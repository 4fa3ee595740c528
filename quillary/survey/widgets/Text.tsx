/*
 * Draws a question's label as a header, with its description below when there is one. `headingRef`
 * and `headingId` both land on the label, so other code can reach the heading and name an entry by
 * it.
 */
import { StyleSheet, View } from 'react-native';
import { Sans, type SansProps } from '../../ui';
import type { WidgetProps } from './types';

interface QuestionTextProps extends Pick<WidgetProps, 'description' | 'headingRef'> {
  label?: string;
  /** Names the question's entry. */
  headingId?: SansProps['nativeID'];
}

/** A page with text only, and the heading of all other pages. */
export function Text({ label, description, headingRef, headingId }: QuestionTextProps) {
  // A missing or empty description gives null, as a `View` can't hold a bare string. The block's
  // gap then adds no space either.
  return (
    <View style={styles.block}>
      <Sans ref={headingRef} nativeID={headingId} font="SemiBold" accessibilityRole="header" style={styles.label}>
        {label}
      </Sans>
      {description ? <Sans style={styles.description}>{description}</Sans> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8, marginBottom: 8 },
  label: { fontSize: 24, lineHeight: 32 },
  description: { fontSize: 14, lineHeight: 21 },
});
