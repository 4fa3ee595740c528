import { type ComponentRef, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { PullToRefreshProps } from './types';
import { watchPull } from './watchPull.web';

const DISC = 40;
/** Where the disc stays during a refresh. Letting it go here or further down starts one. */
const REST = 56;

/** The disc moves half as far as the finger. */
const offsetOf = (distance: number) => Math.min(distance / 2, REST * 1.5);

/** Browsers have no such control. This one looks like Android's, and works by touch and mouse. */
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
