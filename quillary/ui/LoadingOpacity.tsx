import { type ComponentRef, useLayoutEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { FormBuilderParams } from '../types';
import { useColors } from './colors';

interface LoadingOpacityProps {
  idForm: string;
  /** If a form is higher than this scrolling view, the indicator stands in the middle of what the member sees of it. */
  scrollRef?: FormBuilderParams['scrollRef'];
}

/** Measures how much of a view lies above and below the scrolling view around it. */
function useOutOfSight(scrollRef: FormBuilderParams['scrollRef']) {
  const view = useRef<ComponentRef<typeof View>>(null);
  const [outOfSight, setOutOfSight] = useState({ paddingTop: 0, paddingBottom: 0 });
  useLayoutEffect(() => {
    scrollRef?.current?.measureInWindow((_left, start, _width, room) =>
      view.current?.measureInWindow((_x, top, _y, height) =>
        setOutOfSight({
          paddingTop: Math.max(0, start - top),
          paddingBottom: Math.max(0, top + height - start - room),
        }),
      ),
    );
  }, [scrollRef]);
  return { view, outOfSight };
}

/**
 * Covers its parent while something loads. Touches pass through: leaving a field by touching a button starts the
 * field's event, and the button must still get that touch.
 */
export function LoadingOpacity({ idForm, scrollRef }: LoadingOpacityProps) {
  const { primary, dark } = useColors(idForm);
  const { view, outOfSight } = useOutOfSight(scrollRef);
  return (
    <View ref={view} style={[StyleSheet.absoluteFill, styles.overlay, outOfSight]}>
      <ActivityIndicator size="large" color={primary || dark} accessibilityLabel="Carregando" />
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { zIndex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
