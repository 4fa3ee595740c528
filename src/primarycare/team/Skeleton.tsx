import { BaseShimmer } from '../../ui/feedback';
import { SkeletonPage } from '../../ui/feedback/SkeletonPage';

const cards = Array.from({ length: 15 }, (_, card) => card);

export const Skeleton = () => (
  <SkeletonPage>
    <BaseShimmer width={200} height={28} borderRadius={5} marginBottom={10} />
    <BaseShimmer width="85%" height={16} borderRadius={5} marginBottom={20} />
    {cards.map((card) => (
      <BaseShimmer key={card} width="100%" height={140} borderRadius={12} marginBottom={12} />
    ))}
  </SkeletonPage>
);
