import { StyleSheet, Text, View } from 'react-native';

/** Stands in the place of something that a facility can't show. */
export const Notice = ({ text }: { text: string }) => (
  <View style={styles.place}>
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, alignItems: 'center', backgroundColor: '#fff', justifyContent: 'center' },
  text: { color: '#555', fontFamily: 'OpenSans-Regular', fontSize: 16, padding: 24, textAlign: 'center' },
});
