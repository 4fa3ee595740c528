import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import type { ProntoAtendimento } from '../../calls/slice';
import { Banner } from './Banner';

const ENTER_DELAY_MS = 100;
const FADE_MS = 300;
const SLIDE = 25;
const stages = { above: -1, shown: 0, below: 1 };

/**
 * The banner fades in while it moves down to its place. When the member leaves the queue it fades out further down,
 * with its last content.
 */
export function FadingBanner({ entry }: { entry?: ProntoAtendimento }) {
  const [last, setLast] = useState(entry);
  const [stage] = useState(() => new Animated.Value(stages.above));
  const isShown = Boolean(entry);
  if (entry && entry !== last) setLast(entry);

  useEffect(() => {
    const motion = isShown ? { toValue: stages.shown, delay: ENTER_DELAY_MS } : { toValue: stages.below };
    const fade = Animated.timing(stage, { ...motion, duration: FADE_MS, useNativeDriver: true });
    fade.start(({ finished }) => {
      if (!finished || isShown) return;
      setLast(undefined);
      stage.setValue(stages.above);
    });
    return () => fade.stop();
  }, [isShown, stage]);

  if (!last) return null;
  const opacity = stage.interpolate({ inputRange: Object.values(stages), outputRange: [0, 1, 0] });
  const translateY = Animated.multiply(stage, SLIDE);
  return (
    <Animated.View style={{ opacity, transform: [{ translateY }], pointerEvents: isShown ? 'auto' : 'none' }}>
      <Banner entry={last} />
    </Animated.View>
  );
}
