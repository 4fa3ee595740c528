import { useEffect, useState } from 'react';
import { Animated, Keyboard, StyleSheet, useWindowDimensions } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { useNoteChange } from '../touch/settled';
import { ModalWindow } from './ModalWindow';
import type { ModalProps } from './types';
import { useIsInFront } from './useIsInFront';

export { HostInFront, useIsInFront } from './useIsInFront';

const DURATION_MS = 250;

/** How far the modal has opened, from 0 to 1, and whether any of it still shows. */
function useTransition(visible: boolean) {
  const [progress] = useState(() => new Animated.Value(0));
  const [isDrawn, setIsDrawn] = useState(visible);
  if (visible && !isDrawn) setIsDrawn(true);

  useEffect(() => {
    if (visible) Keyboard.dismiss();
    Animated.timing(progress, { toValue: visible ? 1 : 0, duration: DURATION_MS, useNativeDriver: true }).start(
      ({ finished }) => finished && setIsDrawn(visible),
    );
  }, [visible, progress]);

  return { progress, isDrawn };
}

/**
 * Not a native modal: iOS refuses one while another is shown or still closing. And if it hides one under another, an
 * empty sheet remains and takes every touch.
 */
export function Modal({ visible = true, overAll, transparent, animationType, children }: ModalProps) {
  const isInFront = useIsInFront(overAll);
  useNoteChange(visible);
  const { height } = useWindowDimensions();
  const { progress, isDrawn } = useTransition(visible);
  if (!isDrawn) return null;

  const slide = { transform: [{ translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] }) }] };
  return (
    // Stays mounted while it is hidden, and so keeps its place among the layers.
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isInFront}>
      {/* Hidden as a whole: a view left around it would take the touches meant for a call. */}
      <ModalWindow transparent={transparent} style={!isInFront && styles.away}>
        <Animated.View
          style={[
            styles.layer,
            !transparent && styles.opaque,
            animationType === 'slide' ? slide : { opacity: progress },
            { pointerEvents: visible ? 'auto' : 'none' },
          ]}
        >
          {children}
        </Animated.View>
      </ModalWindow>
    </FullWindowOverlay>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1 },
  opaque: { backgroundColor: 'white' },
  away: { display: 'none' },
});
