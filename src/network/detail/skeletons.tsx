import { BaseShimmer } from '../../ui/feedback';
import { SkeletonPage } from '../../ui/feedback/SkeletonPage';
import { windowWidth } from '../../ui/theme';

const panel = { width: windowWidth - 30, borderRadius: 10, marginTop: 18 };

export const Skeleton = () => (
  <SkeletonPage>
    <BaseShimmer {...panel} height={(panel.width * 9) / 16} marginTop={0} />
    <BaseShimmer width={260} height={28} marginTop={18} />
    <BaseShimmer width={220} height={16} marginTop={12} />
    <BaseShimmer width={140} height={16} marginTop={8} />
    <BaseShimmer {...panel} height={56} />
    <BaseShimmer {...panel} height={150} />
    <BaseShimmer {...panel} height={200} />
  </SkeletonPage>
);

export const ListSkeleton = ({ withBox }: { withBox: boolean }) => (
  <SkeletonPage>
    <BaseShimmer width={220} height={32} />
    {withBox && <BaseShimmer {...panel} height={72} />}
    <BaseShimmer {...panel} height={260} />
  </SkeletonPage>
);
