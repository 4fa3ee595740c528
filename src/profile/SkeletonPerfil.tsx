import { StyleSheet, View } from 'react-native';
import { BaseShimmer } from '../ui/feedback';
import { useStyles } from '../ui/theme';

/** The profile while the operator's settings for it load. */
export function SkeletonPerfil() {
  const styles = useStyles(getStyles);
  return (
    <View style={styles.content}>
      <BaseShimmer widthPercent={100} height={170} />
      <BaseShimmer widthPercent={55} height={24} borderRadius={4} marginTop={50} />
      <BaseShimmer widthPercent={25} height={16} borderRadius={4} />
      <BaseShimmer widthPercent={88} height={150} borderRadius={10} marginTop={20} />
      <BaseShimmer widthPercent={88} height={100} borderRadius={10} />
    </View>
  );
}

const getStyles = () => StyleSheet.create({ content: { alignItems: 'center', gap: 12 } });
