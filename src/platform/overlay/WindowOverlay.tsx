import { useEffect, useState } from 'react';
import { Animated, Keyboard, StyleSheet } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import type { OverlayProps } from './types';

const FADE_MS = 200;

/** iOS refuses a modal while another one is shown or still going away, and the member would never see it. */
export function WindowOverlay({ visible, children }: OverlayProps) {
  const [opacity] = useState(() => new Animated.Value(0));
  const [drawn, setDrawn] = useState(visible);
  if (visible && !drawn) setDrawn(true);

  useEffect(() => {
    if (visible) Keyboard.dismiss();
    Animated.timing(opacity, { toValue: visible ? 1 : 0, duration: FADE_MS, useNativeDriver: true }).start(
      ({ finished }) => finished && setDrawn(visible),
    );
  }, [visible, opacity]);

  if (!drawn) return null;
  return (
    <FullWindowOverlay>
      <Animated.View style={[styles.layer, { opacity, pointerEvents: visible ? 'auto' : 'none' }]}>
        {children}
      </Animated.View>
    </FullWindowOverlay>
  );
}

const styles = StyleSheet.create({ layer: { flex: 1 } });
