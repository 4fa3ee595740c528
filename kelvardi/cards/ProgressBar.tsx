import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { colors } from '../ui';

const DURATION = 300;

/** `progress` goes from 0 to 1. */
export function ProgressBar({ progress, color }: { progress: number; color: string }) {
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const move = Animated.timing(shown, {
      toValue: progress,
      duration: DURATION,
      useNativeDriver: Platform.OS !== 'web',
    });
    move.start();
    return move.stop;
  }, [shown, progress]);
  // Phones can animate a scale natively, without the JavaScript thread, but not a width.
  const scaleX = shown.interpolate({ inputRange: [0, 1], outputRange: [0, 1], extrapolate: 'clamp' });
  return (
    <View style={styles.track}>
      <Animated.View style={[styles.filled, { backgroundColor: color, transform: [{ scaleX }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: colors.line },
  filled: { flex: 1, transformOrigin: 'left' },
});
