import { SkeletonPage } from '../../ui/feedback/SkeletonPage';
import { Blocks, SubtitleBlock } from '../skeletons';

export const RowsSkeleton = () => (
  <SkeletonPage>
    <Blocks height={44} gap={20} />
    <Blocks count={12} height={42} />
  </SkeletonPage>
);

export const StatesSkeleton = () => (
  <SkeletonPage>
    <Blocks height={44} />
    <SubtitleBlock />
    <Blocks height={64} />
    <SubtitleBlock />
    <Blocks count={12} height={42} />
  </SkeletonPage>
);

export const PlansSkeleton = () => (
  <SkeletonPage>
    <Blocks height={44} gap={0} />
    <SubtitleBlock />
    <Blocks count={2} height={110} />
    <SubtitleBlock />
    <Blocks count={3} height={88} />
  </SkeletonPage>
);
