import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';

interface FadeInProps {
  delay?: number;
  /** How far to the right it starts. */
  from?: number;
  children: ReactNode;
}

export function FadeIn({ delay = 0, from = 0, children }: FadeInProps) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const fade = Animated.timing(opacity, { toValue: 1, duration: 300, delay, useNativeDriver: Platform.OS !== 'web' });
    fade.start();
    return () => fade.stop();
  }, [opacity, delay]);
  const translateX = opacity.interpolate({ inputRange: [0, 1], outputRange: [from, 0] });
  return <Animated.View style={{ opacity, transform: [{ translateX }] }}>{children}</Animated.View>;
}
