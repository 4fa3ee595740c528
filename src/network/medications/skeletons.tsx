import { SkeletonPage } from '../../ui/feedback/SkeletonPage';
import { Blocks, ShortcutBlock, SubtitleBlock, TitleBlock } from '../skeletons';

export const FormSkeleton = () => (
  <SkeletonPage>
    <TitleBlock />
    <ShortcutBlock />
    <SubtitleBlock />
    <Blocks count={3} height={56} />
  </SkeletonPage>
);

export const ListSkeleton = () => (
  <SkeletonPage>
    <Blocks height={44} gap={20} />
    <Blocks count={5} height={84} />
  </SkeletonPage>
);

export const DetailSkeleton = () => (
  <SkeletonPage>
    <TitleBlock />
    <Blocks count={2} height={150} gap={15} />
  </SkeletonPage>
);
