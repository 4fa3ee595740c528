import { BlocksSkeleton } from '../../appointments';
import { BaseShimmer } from '../../ui/feedback';

const bar = { height: 36, borderRadius: 10, marginLeft: 15, marginTop: 10, marginBottom: 10 };

export const EspecialidadesSkeleton = () => (
  <BlocksSkeleton count={15} height={50}>
    <BaseShimmer {...bar} width={200} />
    <BaseShimmer {...bar} width={150} />
  </BlocksSkeleton>
);
