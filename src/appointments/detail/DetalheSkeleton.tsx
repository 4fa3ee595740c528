import { StyleSheet, useWindowDimensions } from 'react-native';
import { BaseShimmer } from '../../ui/feedback/BaseShimmer';
import { SkeletonPage } from '../../ui/feedback/SkeletonPage';
import { Row } from '../../ui/layout/Row';
import { useStyles } from '../../ui/theme';

const block = { borderRadius: 10, marginBottom: 10, marginRight: 10 };

export function DetalheSkeleton() {
  const styles = useStyles(getStyles);
  const width = useWindowDimensions().width - 25;
  return (
    <SkeletonPage>
      <BaseShimmer width={200} height={36} marginBottom={20} />
      <BaseShimmer {...block} width={width} height={114} />
      <BaseShimmer {...block} width={width} height={90} />
      <BaseShimmer {...block} width={width} height={114} />
      <Row style={styles.pair}>
        <BaseShimmer {...block} width={width / 2} height={90} />
        <BaseShimmer {...block} width={width / 2} height={90} />
      </Row>
      <BaseShimmer {...block} width={width} height={114} />
      <BaseShimmer {...block} width={width} height={114} />
    </SkeletonPage>
  );
}

const getStyles = () => StyleSheet.create({ pair: { justifyContent: 'flex-start' } });
