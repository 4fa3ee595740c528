import { BaseShimmer } from '../../ui/feedback/BaseShimmer';
import { SkeletonPage } from '../../ui/feedback/SkeletonPage';
import { windowWidth } from '../../ui/theme';

const cards = [1, 2, 3, 4, 5];

export const Skeleton = () => (
  <SkeletonPage>
    <BaseShimmer widthPercent={40} height={30} marginTop={4} borderRadius={6} />
    {cards.map((card) => (
      <BaseShimmer key={card} width={windowWidth - 30} height={240} marginTop={15} borderRadius={12} />
    ))}
  </SkeletonPage>
);
