import { View } from 'react-native';
import { BaseShimmer } from '../../ui/feedback';
import { SkeletonPage } from '../../ui/feedback/SkeletonPage';
import { Row } from '../../ui/layout/Row';

const five = ['1', '2', '3', '4', '5'];

/** Two blocks side by side, each with its share of the window's width. */
const Pair = ({ left, right, height }: { left: number; right: number; height: number }) => (
  <Row style={{ justifyContent: 'space-between', marginTop: 16 }}>
    <BaseShimmer widthPercent={left} height={height} borderRadius={6} />
    <BaseShimmer widthPercent={right} height={height} borderRadius={6} />
  </Row>
);

const Card = ({ height }: { height: number }) => (
  <BaseShimmer width="100%" height={height} borderRadius={10} marginTop={20} />
);

export const ResumoSkeleton = () => (
  <SkeletonPage>
    <Card height={40} />
    <Pair left={40} right={30} height={22} />
    <Card height={64} />
    {five.map((line) => (
      <BaseShimmer key={line} width="100%" height={14} borderRadius={6} marginTop={16} />
    ))}
    <Card height={110} />
    <Card height={150} />
  </SkeletonPage>
);

/** Two groups of five rows, each row with one label or with two. */
export const GruposSkeleton = ({ labels = 2 }: { labels?: 1 | 2 }) => (
  <SkeletonPage>
    <Pair left={40} right={30} height={22} />
    <BaseShimmer width="35%" height={12} borderRadius={6} marginTop={10} />
    {['a', 'b'].map((group) => (
      <View key={group}>
        <Card height={44} />
        {five.map((row) => (
          <View key={row}>
            <Pair left={50} right={20} height={14} />
            {labels === 2 && <BaseShimmer width="35%" height={10} borderRadius={5} marginTop={6} />}
          </View>
        ))}
      </View>
    ))}
  </SkeletonPage>
);
