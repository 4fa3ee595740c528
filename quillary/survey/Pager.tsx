import { type ReactNode, use, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { HostInFront } from '../../src/platform/modal';

const SLIDE_DURATION = 280;

export interface Slide {
  from: number;
  to: number;
  progress: Animated.Value;
}

/** The slide from the page that was shown before, for as long as it lasts. */
export function useSlide(page: number) {
  const [slide, setSlide] = useState<Slide>(() => ({ from: page, to: page, progress: new Animated.Value(1) }));
  if (slide.to !== page) setSlide({ from: slide.to, to: page, progress: new Animated.Value(0) });

  useEffect(() => {
    if (slide.from === slide.to) return;
    const easing = Easing.out(Easing.cubic);
    const motion = Animated.timing(slide.progress, {
      toValue: 1,
      duration: SLIDE_DURATION,
      easing,
      useNativeDriver: false,
    });
    motion.start(({ finished }) => finished && setSlide({ ...slide, from: slide.to }));
    return motion.stop;
  }, [slide]);
  return slide;
}

/**
 * Pages that move only by the survey's buttons. Not a scrolling view: that could stop between two pages, and would make
 * every page as high as the highest.
 */
export function Pager({ slide, width, children }: { slide: Slide; width: number; children: ReactNode[] }) {
  const { from, to, progress } = slide;
  const isInFront = use(HostInFront);
  const distance = Math.sign(to - from) * width;
  const moving = (start: number, end: number) => ({
    transform: [{ translateX: progress.interpolate({ inputRange: [0, 1], outputRange: [start, end] }) }],
  });
  const styleOf = (index: number) => {
    if (index === to) return moving(distance, 0);
    return index === from ? [styles.leaving, moving(0, -distance)] : styles.away;
  };
  return (
    <View style={styles.pager}>
      {children.map((content, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place in the survey
        <Animated.View key={index} aria-hidden={index !== to} style={styleOf(index)}>
          {/* A browser can go back while a question's window is open. The window hides with its question. */}
          <HostInFront value={isInFront && index === to}>{content}</HostInFront>
        </Animated.View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  pager: { flexGrow: 1, overflow: 'hidden' },
  leaving: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  away: { display: 'none' },
});
