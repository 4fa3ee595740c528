import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Sans } from '../../ui/text';
import { useStyles } from '../../ui/theme';

interface TabNameProps {
  name: string;
  color: string;
  /** How many tabs share the window's width. */
  tabs: number;
}

/** Uses the whole width of its tab, and a second line if it needs one: many tabs in a narrow window have little room. */
export function TabName({ name, color, tabs }: TabNameProps) {
  const styles = useStyles(getStyles);
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.room, { width: width / tabs }]}>
      <Sans font="SemiBold" allowFontScaling={false} numberOfLines={2} style={[styles.name, { color }]}>
        {name}
      </Sans>
    </View>
  );
}

const getStyles = () =>
  StyleSheet.create({
    room: { paddingHorizontal: 1 },
    name: { fontSize: 11, lineHeight: 14, textAlign: 'center' },
  });
