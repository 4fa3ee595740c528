import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Talvez } from '../../../core/types';
import { RemoteImage } from '../../../platform/images';
import { useStyles } from '../../../ui/theme';

/** A professional's picture beside their name, if they have one. */
export function SmallPhoto({ uri, style }: { uri: Talvez<string>; style?: StyleProp<ViewStyle> }) {
  const styles = useStyles(getStyles);
  if (!uri) return null;
  return (
    <View aria-hidden style={[styles.photo, style]}>
      <RemoteImage uri={uri} style={StyleSheet.absoluteFill} />
    </View>
  );
}

const getStyles = () => StyleSheet.create({ photo: { width: 35, height: 35, overflow: 'hidden', borderRadius: 17.5 } });
