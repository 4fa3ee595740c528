import { BaseShimmer } from '../../ui/feedback/BaseShimmer';
import { SkeletonPage } from '../../ui/feedback/SkeletonPage';
import { frame } from './media/frame';

const bodyLines = [92, 88, 90, 84, 55];

export const Skeleton = () => (
  <SkeletonPage>
    <BaseShimmer {...frame} marginLeft={-15} />
    <BaseShimmer widthPercent={80} height={26} marginTop={20} borderRadius={6} />
    <BaseShimmer widthPercent={45} height={14} marginTop={12} marginBottom={16} borderRadius={4} />
    {bodyLines.map((width) => (
      <BaseShimmer key={width} widthPercent={width} height={12} marginTop={10} borderRadius={4} />
    ))}
  </SkeletonPage>
);
