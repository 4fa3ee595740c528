import { useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';

const PULSE_MS = 900;

interface RingProps {
  delay?: number;
  size?: number;
  backgroundColor: string;
}

/** A disc that grows and fades, again and again. */
export function Ring({ delay = 0, size = 170, backgroundColor }: RingProps) {
  const [pulse] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const timing = { duration: PULSE_MS, easing: Easing.out(Easing.ease), useNativeDriver: Platform.OS !== 'web' };
    const loop = Animated.loop(Animated.timing(pulse, { ...timing, toValue: 1 }));
    const timer = setTimeout(() => loop.start(), delay);
    return () => {
      clearTimeout(timer);
      loop.stop();
    };
  }, [delay, pulse]);

  const between = (...outputRange: number[]) => pulse.interpolate({ inputRange: [0, 1], outputRange });
  return (
    <Animated.View
      style={[
        { position: 'absolute', width: size, height: size, borderRadius: size / 2, backgroundColor },
        { opacity: between(1, 0), transform: [{ scale: between(1, 1.5) }] },
      ]}
    />
  );
}
