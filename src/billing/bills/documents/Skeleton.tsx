import { View } from 'react-native';
import { BaseShimmer } from '../../../ui/feedback';
import { SkeletonPage } from '../../../ui/feedback/SkeletonPage';
import { windowWidth } from '../../../ui/theme';

const width = windowWidth - 30;

export const Skeleton = () => (
  <SkeletonPage>
    <BaseShimmer width={width} height={24} marginTop={20} />
    <BaseShimmer width={160} height={14} marginTop={6} />
    {['a', 'b'].map((group) => (
      <View key={group}>
        <BaseShimmer width={width} height={44} marginTop={20} />
        {['1', '2', '3', '4', '5'].map((line) => (
          <BaseShimmer key={line} width={width} height={17} marginTop={12} />
        ))}
      </View>
    ))}
  </SkeletonPage>
);
