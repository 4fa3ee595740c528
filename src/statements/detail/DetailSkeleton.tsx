import { View } from 'react-native';
import { BaseShimmer } from '../../ui/feedback';
import { SkeletonPage } from '../../ui/feedback/SkeletonPage';
import { windowWidth } from '../../ui/theme';

const block = { width: windowWidth - 30, borderRadius: 10, marginTop: 15 };

export const DetailSkeleton = () => (
  <SkeletonPage>
    <BaseShimmer width={200} height={32} />
    <BaseShimmer {...block} height={140} />
    <BaseShimmer {...block} height={44} />
    {['a', 'b'].map((section) => (
      <View key={section}>
        <BaseShimmer width={160} height={20} marginTop={25} />
        <BaseShimmer {...block} height={120} />
      </View>
    ))}
  </SkeletonPage>
);
