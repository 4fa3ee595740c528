import { Fragment } from 'react';
import { BaseShimmer } from '../../ui/feedback';
import { SkeletonPage } from '../../ui/feedback/SkeletonPage';
import { windowWidth } from '../../ui/theme';
import { MAP_HEIGHT } from './HeaderList';

const card = { width: windowWidth - 30, height: 160, borderRadius: 10, marginTop: 10 };

export const Skeleton = () => (
  <SkeletonPage>
    <BaseShimmer width={windowWidth} height={MAP_HEIGHT} marginLeft={-15} />
    {['1', '2'].map((group) => (
      <Fragment key={group}>
        <BaseShimmer width={160} height={20} marginTop={18} />
        <BaseShimmer {...card} />
        <BaseShimmer {...card} />
      </Fragment>
    ))}
  </SkeletonPage>
);
