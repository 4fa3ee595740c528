import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Animated, type DimensionValue, Easing, Platform, StyleSheet, View, type ViewProps } from 'react-native';
import { useStyles, windowWidth } from '../theme';

export interface ShimmerPlaceholderProps extends ViewProps {
  width?: DimensionValue;
  height?: DimensionValue;
  /** The block, the light band, the block again. */
  shimmerColors: readonly [string, string, string];
  /** Milliseconds of one sweep. */
  duration: number;
}

/** A block with a light band that sweeps across it. */
export function ShimmerPlaceholder({
  width = 200,
  height = 15,
  shimmerColors,
  duration,
  style,
  children,
  ...props
}: ShimmerPlaceholderProps) {
  const styles = useStyles(getStyles);
  const [sweep] = useState(() => new Animated.Value(0));
  const distance = typeof width === 'number' ? width : windowWidth;

  useEffect(() => {
    const useNativeDriver = Platform.OS !== 'web';
    const turn = Animated.timing(sweep, { toValue: 1, duration, easing: Easing.linear, useNativeDriver });
    const animation = Animated.loop(turn);
    animation.start();
    return () => animation.stop();
  }, [sweep, duration]);

  const translateX = sweep.interpolate({ inputRange: [0, 1], outputRange: [-distance, distance] });
  return (
    <View aria-hidden {...props} style={[styles.block, { width, height, backgroundColor: shimmerColors[0] }, style]}>
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }]}>
        <LinearGradient colors={shimmerColors} start={{ x: 0, y: 0.5 }} end={{ x: 1, y: 0.5 }} style={styles.band} />
      </Animated.View>
      {children}
    </View>
  );
}

const getStyles = () => StyleSheet.create({ block: { overflow: 'hidden' }, band: { flex: 1 } });
