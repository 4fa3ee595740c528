import { createContext, type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, Easing, Platform, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SvgIcon } from '../../ui/icons';
import { applyAlpha, type ColourState, getColors, getCorPrimariaAplicacao, useStyles } from '../../ui/theme';

interface AccordionProps {
  /** What a screen reader calls the button. */
  label: string;
  /** The height while closed. */
  initialHeight: number;
  /** False: the content shows whole, and there is no button. */
  isToggle?: boolean;
  /** Each change of it overrules what the member chose. */
  isOpen?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Tells the content that only its top shows. */
export const IsClosed = createContext(false);

const curve = Easing.bezier(0.4, 0, 0.2, 1);

/** Goes from 0 (closed) to 1 (open) and back. */
function useProgress(open: boolean, duration: number, easing: typeof curve, useNativeDriver = false) {
  const [progress] = useState(() => new Animated.Value(Number(open)));
  useEffect(() => {
    const animation = Animated.timing(progress, { toValue: Number(open), duration, easing, useNativeDriver });
    animation.start();
    return () => animation.stop();
  }, [progress, open, duration, easing, useNativeDriver]);
  return progress;
}

const between = <Value extends number | string>(progress: Animated.Value, outputRange: Value[]) =>
  progress.interpolate({ inputRange: [0, 1], outputRange, extrapolate: 'clamp' });

export function Accordion({ isToggle = true, style, ...props }: PropsWithChildren<AccordionProps>) {
  const styles = useStyles(getStyles);
  return <View style={[styles.block, style]}>{isToggle ? <Collapsible {...props} /> : props.children}</View>;
}

function Collapsible({ label, initialHeight, isOpen = false, children }: PropsWithChildren<AccordionProps>) {
  const styles = useStyles(getStyles);
  const [open, setOpen] = useState(isOpen);
  const [imposed, setImposed] = useState(isOpen);
  const [contentHeight, setContentHeight] = useState(initialHeight);
  if (imposed !== isOpen) {
    setImposed(isOpen);
    setOpen(isOpen);
  }

  const { borderColor: primary } = styles.button;
  const backgroundColor = between(useProgress(open, 100, curve), [applyAlpha(primary), applyAlpha(primary, 0)]);
  const height = between(useProgress(open, 300, curve), [initialHeight, contentHeight]);
  const rotate = between(useProgress(open, 300, Easing.linear, Platform.OS !== 'web'), ['90deg', '270deg']);

  return (
    <>
      <Animated.View style={[styles.body, { height }]}>
        <View style={styles.content} onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}>
          <IsClosed value={!open}>{children}</IsClosed>
        </View>
      </Animated.View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={label}
        aria-expanded={open}
        onPress={() => setOpen(!open)}
        style={styles.touchArea}
      >
        <Animated.View style={[styles.button, { backgroundColor }]}>
          <Animated.View style={{ transform: [{ rotate }] }}>
            <SvgIcon name="chevron_right" width={16} height={16} fill={open ? primary : getColors().branco} />
          </Animated.View>
        </Animated.View>
      </Pressable>
    </>
  );
}

const getStyles = (state: ColourState) =>
  StyleSheet.create({
    block: { overflow: 'hidden', backgroundColor: getColors().cinzaF6 },
    body: { overflow: 'hidden' },
    // Out of the flow, so that it is measured whole while the body is short.
    content: { position: 'absolute', top: 0, left: 0, right: 0 },
    touchArea: { position: 'absolute', top: 0, right: 0, width: 50, height: 50 },
    button: {
      position: 'absolute',
      top: 24,
      right: 15,
      width: 22,
      height: 18,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 11,
      borderWidth: 1,
      borderColor: getCorPrimariaAplicacao(state),
    },
  });
