import { View } from 'react-native';
import { BaseShimmer } from '../../ui/feedback';
import { SkeletonPage } from '../../ui/feedback/SkeletonPage';

export const Skeleton = () => (
  <SkeletonPage>
    <BaseShimmer width={150} height={20} borderRadius={5} marginTop={20} marginBottom={15} />
    <View style={{ flexDirection: 'row', gap: 10 }}>
      <BaseShimmer width={112} height={80} borderRadius={10} />
      <BaseShimmer width={112} height={80} borderRadius={10} />
    </View>
    <BaseShimmer width="100%" height={200} borderRadius={10} marginTop={15} marginBottom={15} />
    {[1, 2, 3, 4, 5].map((row) => (
      <BaseShimmer key={row} width="100%" height={60} borderRadius={10} marginBottom={10} />
    ))}
  </SkeletonPage>
);
