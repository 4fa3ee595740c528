import { BaseShimmer } from '../../../ui/feedback';
import { SkeletonPage } from '../../../ui/feedback/SkeletonPage';
import { Row } from '../../../ui/layout';
import { windowWidth } from '../../../ui/theme';

const box = { width: windowWidth - 30, borderRadius: 10, marginTop: 20 };
const apart = { justifyContent: 'space-between', marginTop: 16 } as const;

export const Skeleton = () => (
  <SkeletonPage>
    <BaseShimmer width={260} height={30} />
    <Row style={apart}>
      <BaseShimmer width={150} height={38} />
      <BaseShimmer width={80} height={38} />
    </Row>
    <BaseShimmer {...box} height={150} />
    {['1', '2', '3', '4', '5'].map((place) => (
      <Row key={place} style={apart}>
        <BaseShimmer width={80} height={16} />
        <BaseShimmer width={140} height={16} />
      </Row>
    ))}
    <BaseShimmer {...box} height={80} />
    <BaseShimmer {...box} height={104} />
  </SkeletonPage>
);
