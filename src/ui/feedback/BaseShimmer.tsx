import type { StyleProp, ViewStyle } from 'react-native';
import { getWidthPercent } from '../theme';
import { ShimmerPlaceholder, type ShimmerPlaceholderProps } from './ShimmerPlaceholder';

interface BaseShimmerProps extends Partial<Omit<ShimmerPlaceholderProps, 'style'>> {
  /** Share of the window's width; wins over `width`. */
  widthPercent?: number;
  borderRadius?: number;
  marginTop?: number;
  marginBottom?: number;
  marginRight?: number;
  marginLeft?: number;
  shimmerStyle?: StyleProp<ViewStyle>;
}

/** The block that skeletons are made of. */
export function BaseShimmer({
  shimmerColors = ['#E1E9EE', '#F2F8FC', '#E1E9EE'],
  duration = 800,
  widthPercent,
  width,
  borderRadius = 0,
  marginTop = 0,
  marginBottom = 0,
  marginRight = 0,
  marginLeft = 0,
  shimmerStyle,
  ...props
}: BaseShimmerProps) {
  return (
    <ShimmerPlaceholder
      {...props}
      shimmerColors={shimmerColors}
      duration={duration}
      width={widthPercent ? getWidthPercent(widthPercent) : width}
      style={[{ borderRadius, marginTop, marginBottom, marginRight, marginLeft }, shimmerStyle]}
    />
  );
}
