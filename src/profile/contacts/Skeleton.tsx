import { StyleSheet, View } from 'react-native';
import { BaseShimmer } from '../../ui/feedback';
import { SkeletonPage } from '../../ui/feedback/SkeletonPage';
import { useStyles } from '../../ui/theme';

export function Skeleton() {
  const styles = useStyles(getStyles);
  return (
    <SkeletonPage>
      <BaseShimmer width="60%" height={30} borderRadius={4} />
      <BaseShimmer width="80%" height={16} borderRadius={4} marginTop={10} />
      <BaseShimmer width="100%" height={150} borderRadius={10} marginTop={20} />
      <BaseShimmer width="100%" height={150} borderRadius={10} marginTop={10} />
      {['a', 'b', 'c', 'd'].map((row) => (
        <View key={row} style={styles.row}>
          <BaseShimmer width="48.5%" height={90} borderRadius={10} />
          <BaseShimmer width="48.5%" height={90} borderRadius={10} />
        </View>
      ))}
    </SkeletonPage>
  );
}

const getStyles = () =>
  StyleSheet.create({ row: { marginTop: 10, flexDirection: 'row', justifyContent: 'space-between' } });
