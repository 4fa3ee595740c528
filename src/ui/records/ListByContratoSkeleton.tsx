import { View } from 'react-native';
import { BaseShimmer } from '../feedback/BaseShimmer';
import { SkeletonPage } from '../feedback/SkeletonPage';
import { windowWidth } from '../theme';

interface ListByContratoSkeletonProps {
  /** How many option cards stand under the title. */
  options?: 1 | 2;
  /** One section of five tall cards, in place of two short sections. */
  tallCards?: boolean;
}

const card = { width: windowWidth - 30, borderRadius: 10, marginTop: 10 };

export function ListByContratoSkeleton({ options = 1, tallCards = false }: ListByContratoSkeletonProps) {
  const option = { width: 130, height: tallCards ? 90 : 86, borderRadius: 10 };
  return (
    <SkeletonPage>
      <BaseShimmer width={200} height={tallCards ? 36 : 35} />
      <View style={{ flexDirection: 'row', gap: 10, marginTop: 15 }}>
        <BaseShimmer {...option} />
        {options === 2 && <BaseShimmer {...option} />}
      </View>
      {tallCards ? <TallSection /> : ['a', 'b'].map((section) => <ShortSection key={section} />)}
    </SkeletonPage>
  );
}

const ShortSection = () => (
  <>
    <BaseShimmer width={250} height={20} marginTop={25} />
    <BaseShimmer width={150} height={13} marginTop={6} />
    <BaseShimmer {...card} height={90} />
    <BaseShimmer {...card} height={90} />
    <BaseShimmer widthPercent={30} height={27} borderRadius={14} marginTop={20} />
  </>
);

const TallSection = () => (
  <>
    <BaseShimmer width={200} height={22} marginTop={25} />
    <BaseShimmer width={250} height={10} marginTop={6} />
    {['1', '2', '3', '4', '5'].map((place) => (
      <BaseShimmer {...card} key={place} height={171} />
    ))}
  </>
);
