import { StyleSheet, View } from 'react-native';
import { Sans } from '../../ui';

/** A page with text only, and the heading of all other pages. */
export function Text({ label, description }: { label?: string; description?: string }) {
  return (
    <View style={styles.block}>
      <Sans font="SemiBold" accessibilityRole="header" style={styles.label}>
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
