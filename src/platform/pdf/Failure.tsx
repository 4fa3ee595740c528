import { StyleSheet, Text, View } from 'react-native';

/** Stands in the place of a document that can't be shown, unless the screen tells of it itself. */
export const Failure = () => (
  <View style={styles.place}>
    <Text style={styles.text}>Não foi possível carregar o documento.</Text>
  </View>
);

const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, alignItems: 'center', backgroundColor: '#fff', justifyContent: 'center' },
  text: { color: '#555', fontSize: 16, padding: 24, textAlign: 'center' },
});
