import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import {
  Animated,
  type DimensionValue,
  Easing,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { useIsInFront } from '../../platform/modal';
import { getWidthPercent, useStyles, windowWidth } from '../theme';

interface BaseShimmerProps extends Omit<ViewProps, 'style'> {
  width?: DimensionValue;
  /** Share of the window's width; wins over `width`. */
  widthPercent?: number;
  height?: DimensionValue;
  borderRadius?: number;
  marginTop?: number;
  marginBottom?: number;
  marginRight?: number;
  marginLeft?: number;
  shimmerStyle?: StyleProp<ViewStyle>;
  /** The colours of the block, the light band and the block again. */
  shimmerColors?: readonly [string, string, string];
  /** How long the band takes to cross the block, in milliseconds. */
  duration?: number;
}

/** The block that skeletons are made of. A light band moves across it while the member can see it. */
export function BaseShimmer({
  width: given = 200,
  widthPercent,
  height = 15,
  borderRadius = 0,
  marginTop = 0,
  marginBottom = 0,
  marginRight = 0,
  marginLeft = 0,
  shimmerStyle,
  shimmerColors = ['#E1E9EE', '#F2F8FC', '#E1E9EE'],
  duration = 800,
  children,
  ...props
}: BaseShimmerProps) {
  const styles = useStyles(getStyles);
  const [sweep] = useState(() => new Animated.Value(0));
  const width = widthPercent ? getWidthPercent(widthPercent) : given;
  const distance = typeof width === 'number' ? width : windowWidth;

  const isInFront = useIsInFront();
  useEffect(() => {
    if (!isInFront) return;
    // On phones each round begins where the animation has started.
    sweep.setValue(0);
    const useNativeDriver = Platform.OS !== 'web';
    const turn = Animated.timing(sweep, { toValue: 1, duration, easing: Easing.linear, useNativeDriver });
    const animation = Animated.loop(turn);
    animation.start();
    return () => animation.stop();
  }, [sweep, duration, isInFront]);

  const translateX = sweep.interpolate({ inputRange: [0, 1], outputRange: [-distance, distance] });
  const shape = { width, height, borderRadius, marginTop, marginBottom, marginRight, marginLeft };
  return (
    <View aria-hidden {...props} style={[styles.block, shape, { backgroundColor: shimmerColors[0] }, shimmerStyle]}>
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }]}>
        <LinearGradient colors={shimmerColors} start={{ x: 0, y: 0.5 }} end={{ x: 1, y: 0.5 }} style={styles.band} />
      </Animated.View>
      {children}
    </View>
  );
}

const getStyles = () => StyleSheet.create({ block: { overflow: 'hidden' }, band: { flex: 1 } });
