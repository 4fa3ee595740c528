/*
 * Stands in for a document that can't be drawn, with its extension on a page icon and advice to
 * open it in another application.
 */
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '../ui';
import { IconFile } from './IconFile';

export const ItemNotSupported = ({ type }: { type: string }) => (
  <View style={styles.panel}>
    <View style={styles.box}>
      <IconFile title={type} />
    </View>
    <Text style={styles.text}>
      Formato de arquivo não suportado pelo visualizador. Experimente abrir em outro aplicativo.
    </Text>
  </View>
);

/**
 * The paddings leave the icon 113 of the box's 170 in width (170 - 37 - 20) and 130 in height.
 */
const styles = StyleSheet.create({
  panel: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 40 },
  // The drawing stands to the left of its canvas' middle.
  box: { width: 170, height: 170, padding: 20, paddingLeft: 37, borderRadius: 6, backgroundColor: colors.light },
  text: { marginTop: 15, fontSize: 14, textAlign: 'center', color: '#777777' },
});
