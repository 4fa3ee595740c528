import { StyleSheet, View } from 'react-native';
import { BaseShimmer } from '../../ui/feedback';
import { useStyles } from '../../ui/theme';

const Card = () => <BaseShimmer widthPercent={88} height={80} borderRadius={10} />;
const Line = () => <BaseShimmer widthPercent={88} height={16} borderRadius={4} />;

/** The choice of an application while the list loads. */
export function SkeletonSandbox() {
  const styles = useStyles(getStyles);
  return (
    <View style={styles.content}>
      <Card />
      <Line />
      <Line />
      <Line />
      <BaseShimmer widthPercent={50} height={16} borderRadius={4} />
      <Card />
      <Card />
      <Card />
    </View>
  );
}

const getStyles = () => StyleSheet.create({ content: { alignItems: 'center', gap: 12, padding: 24 } });
