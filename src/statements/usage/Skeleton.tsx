import { View } from 'react-native';
import { BaseShimmer } from '../../ui/feedback';
import { SkeletonPage } from '../../ui/feedback/SkeletonPage';
import { Row } from '../../ui/layout/Row';

export const Skeleton = () => (
  <SkeletonPage>
    <BaseShimmer width="100%" height={56} borderRadius={10} />
    <Row>
      <BaseShimmer width={110} height={28} borderRadius={14} marginTop={18} marginRight={10} />
      <BaseShimmer width={110} height={28} borderRadius={14} marginTop={18} />
    </Row>
    <Lines />
    <Section />
    <Section />
  </SkeletonPage>
);

const Section = () => (
  <View>
    <BaseShimmer width="100%" height={42} borderRadius={10} marginTop={20} />
    <Lines />
    <Lines />
    <Lines />
  </View>
);

const Lines = () => (
  <View>
    <BaseShimmer width="70%" height={12} borderRadius={6} marginTop={20} />
    <BaseShimmer width="50%" height={10} borderRadius={5} marginTop={8} />
    <BaseShimmer width="35%" height={10} borderRadius={5} marginTop={8} />
  </View>
);
