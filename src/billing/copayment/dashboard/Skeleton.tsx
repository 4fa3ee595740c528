import { StyleSheet, View } from 'react-native';
import { BaseShimmer } from '../../../ui/feedback';
import { SkeletonPage } from '../../../ui/feedback/SkeletonPage';
import { useStyles } from '../../../ui/theme';

export function Skeleton() {
  const styles = useStyles(getStyles);
  return (
    <SkeletonPage fullWidth>
      <BaseShimmer width="100%" height={98} />
      <View style={styles.content}>
        <Lines />
        <BaseShimmer width={180} height={180} borderRadius={90} shimmerStyle={styles.chart} />
        <BaseShimmer width="100%" height={36} borderRadius={10} />
        <Lines />
        <Lines />
        <Lines />
        <BaseShimmer width="100%" height={36} borderRadius={10} />
      </View>
    </SkeletonPage>
  );
}

const Lines = () => (
  <View>
    <BaseShimmer width="70%" height={12} borderRadius={6} />
    <BaseShimmer width="50%" height={10} borderRadius={5} marginTop={8} />
    <BaseShimmer width="35%" height={10} borderRadius={5} marginTop={8} />
  </View>
);

const getStyles = () =>
  StyleSheet.create({
    content: { gap: 20, padding: 15 },
    chart: { alignSelf: 'center' },
  });
