import { type ReactNode, useState } from 'react';
import { Animated, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useStyles } from '../../ui/theme';

const DURATION_MS = 250;

/** Follows the height of its content smoothly, so that what stands below doesn't jump. */
export function SmoothHeight({ children }: { children: ReactNode }) {
  const styles = useStyles(getStyles);
  const [height, setHeight] = useState<Animated.Value>();

  function follow({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // In a browser, a hidden tab measures nothing.
    if (layout.width === 0) return;
    if (!height) return setHeight(new Animated.Value(layout.height));
    Animated.timing(height, { toValue: layout.height, duration: DURATION_MS, useNativeDriver: false }).start();
  }

  return (
    <Animated.View style={[styles.window, height && { height }]}>
      <View onLayout={follow} style={height && styles.unbound}>
        {children}
      </View>
    </Animated.View>
  );
}

const getStyles = () =>
  StyleSheet.create({
    window: { overflow: 'hidden' },
    unbound: { position: 'absolute', top: 0, left: 0, right: 0 },
  });
