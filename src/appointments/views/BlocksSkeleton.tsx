import type { ReactNode } from 'react';
import { BaseShimmer } from '../../ui/feedback/BaseShimmer';
import { SkeletonPage } from '../../ui/feedback/SkeletonPage';
import { windowWidth } from '../../ui/theme';

const WIDTH = windowWidth - 25;

interface BlocksSkeletonProps {
  count: number;
  height: number;
  /** The height of a bar above the blocks, as wide as the window. */
  bar?: number;
  /** Stands above the blocks. */
  children?: ReactNode;
}

export function BlocksSkeleton({ count, height, bar, children }: BlocksSkeletonProps) {
  const block = { width: WIDTH, height, borderRadius: 10, marginTop: 10, marginLeft: (windowWidth - WIDTH) / 2 };
  return (
    <SkeletonPage fullWidth>
      {bar ? <BaseShimmer width={windowWidth} height={bar} /> : null}
      {children}
      {[...Array(count).keys()].map((key) => (
        <BaseShimmer key={key} {...block} />
      ))}
    </SkeletonPage>
  );
}
