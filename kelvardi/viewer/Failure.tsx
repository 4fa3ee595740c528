import { StyleSheet, View } from 'react-native';
import { colors, Text } from '../ui';

/** An error text in the middle of a document that could not be loaded. */
export const Failure = ({ text, small }: { text: string; small?: boolean }) => (
  <View style={[StyleSheet.absoluteFill, styles.layer]}>
    <Text allowFontScaling={!small} style={[styles.text, small && styles.small]}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 14, textAlign: 'center', color: colors.disabled },
  small: { fontSize: 8 },
});
