import { StyleSheet, Text, View } from 'react-native';

/** A text in place of a document or web page that failed to open. */
export const Notice = ({ text }: { text: string }) => (
  <View style={styles.place}>
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, alignItems: 'center', backgroundColor: '#fff', justifyContent: 'center' },
  text: { color: '#555', fontFamily: 'OpenSans-Regular', fontSize: 16, padding: 24, textAlign: 'center' },
});
