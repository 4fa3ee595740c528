import { View } from 'react-native';
import { BaseShimmer } from '../ui/feedback/BaseShimmer';
import { SkeletonPage } from '../ui/feedback/SkeletonPage';

const rows = Array.from({ length: 15 }, (_, place) => place);

/** For a screen with the coloured header block. */
export function Skeleton() {
  return (
    <SkeletonPage fullWidth>
      <BaseShimmer width="100%" height={200} />
      <BaseShimmer width="100%" height={40} marginTop={10} />
      <View style={{ paddingHorizontal: 15 }}>
        {rows.map((place) => (
          <BaseShimmer key={place} width="100%" height={60} borderRadius={10} marginTop={10} />
        ))}
      </View>
    </SkeletonPage>
  );
}
