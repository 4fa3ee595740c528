import { StyleSheet, View } from 'react-native';
import { Sans } from '../../ui/text';
import { useStyles } from '../../ui/theme';

interface TabNameProps {
  name: string;
  color: string;
}

/**
 * Uses the whole width of its tab, and a second line if it needs one: many tabs in a narrow window have little room. A single
 * word that is too long is cut, not broken.
 */
export function TabName({ name, color }: TabNameProps) {
  const styles = useStyles(getStyles);
  return (
    <View style={styles.room}>
      <Sans
        font="SemiBold"
        allowFontScaling={false}
        numberOfLines={name.includes(' ') ? 2 : 1}
        style={[styles.name, { color }]}
      >
        {name}
      </Sans>
    </View>
  );
}

const getStyles = () =>
  StyleSheet.create({
    // Takes back all but one of the five points that the library keeps free at each side of a tab.
    room: { alignSelf: 'stretch', marginHorizontal: -4 },
    name: { fontSize: 11, lineHeight: 14, textAlign: 'center' },
  });
