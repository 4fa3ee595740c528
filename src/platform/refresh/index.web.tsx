import { type ComponentRef, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { PullToRefreshProps } from './types';
import { watchPull } from './watchPull.web';

const DISC = 40;
/** Where the disc stays while it refreshes. Letting go here or further down starts that. */
const REST = 56;

/** The disc follows at half the finger's pace. */
const offsetOf = (distance: number) => Math.min(distance / 2, REST * 1.5);

/** The browser has no such control: this one plays Android's, for touch and for the mouse. */
export function PullToRefresh({ refreshing, onRefresh, color, children }: PullToRefreshProps) {
  const area = useRef<ComponentRef<typeof View>>(null);
  const [pulled, setPulled] = useState(0);

  const release = useEffectEvent((distance: number) => {
    setPulled(0);
    if (offsetOf(distance) >= REST && !refreshing) onRefresh();
  });

  useEffect(() => {
    if (!globalThis.document || !(area.current instanceof HTMLElement)) return;
    const watching = new AbortController();
    const onPull = (distance: number) => setPulled(offsetOf(distance));
    watchPull(area.current, { onPull, onRelease: (distance) => release(distance) }, watching.signal);
    return () => watching.abort();
  }, []);

  const offset = refreshing ? REST : pulled;
  return (
    <View ref={area} testID="pull-to-refresh" style={styles.area}>
      {children}
      {offset > 0 && (
        <View style={[styles.disc, { top: offset - DISC, opacity: Math.min(offset / REST, 1) }]}>
          <ActivityIndicator
            aria-label="Atualizando"
            color={color}
            animating={offset >= REST}
            hidesWhenStopped={false}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
  disc: {
    position: 'absolute',
    alignSelf: 'center',
    width: DISC,
    height: DISC,
    justifyContent: 'center',
    borderRadius: DISC / 2,
    backgroundColor: '#fff',
    boxShadow: '0 1px 5px #0004',
    pointerEvents: 'none',
  },
});
