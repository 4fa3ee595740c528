import { BaseShimmer } from '../ui/feedback';
import { windowWidth } from '../ui/theme';

const wide = { width: windowWidth - 30, borderRadius: 10 };

interface BlocksProps {
  count?: number;
  height: number;
  gap?: number;
}

/** Blocks as wide as a skeleton's page, one under the other. */
export const Blocks = ({ count = 1, height, gap = 10 }: BlocksProps) =>
  [...Array(count).keys()].map((place) => <BaseShimmer key={place} {...wide} height={height} marginBottom={gap} />);

export const TitleBlock = () => <BaseShimmer width={240} height={34} marginBottom={15} />;

export const SubtitleBlock = () => <BaseShimmer width={140} height={20} marginTop={15} marginBottom={15} />;

export const ShortcutBlock = () => <BaseShimmer width={130} height={86} borderRadius={10} marginRight={10} />;
