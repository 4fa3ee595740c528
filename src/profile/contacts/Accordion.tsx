import { type PropsWithChildren, useState } from 'react';
import { Animated, Easing, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Sans } from '../../components';
import { SvgIcon } from '../../ui/icons';
import { applyAlpha, type ColourState, getColors, getCorPrimariaAplicacao, useStyles } from '../../ui/theme';

const curve = Easing.bezier(0.4, 0, 0.2, 1);

/** Each value is 0 while the box is open. */
function useFolding() {
  const [open, setOpen] = useState(true);
  // A body that is out of sight is out of the reach of screen readers and keys too.
  const [folded, setFolded] = useState(false);
  const [values] = useState(() => ({
    fill: new Animated.Value(0),
    closing: new Animated.Value(0),
    turn: new Animated.Value(0),
  }));

  const toggle = () => {
    const move = (value: Animated.Value, duration: number, easing: typeof curve) =>
      Animated.timing(value, { toValue: open ? 1 : 0, duration, easing, useNativeDriver: false });
    setOpen(!open);
    setFolded(false);
    Animated.parallel([
      move(values.fill, 100, curve),
      move(values.closing, 300, curve),
      move(values.turn, 300, Easing.linear),
    ]).start(({ finished }) => finished && setFolded(open));
  };
  return { ...values, open, folded, toggle };
}

interface AccordionProps extends PropsWithChildren {
  title?: string;
  /** Of the body. */
  style?: StyleProp<ViewStyle>;
}

/** A box that folds up to its title. */
export function Accordion({ title, style, children }: AccordionProps) {
  const styles = useStyles(getStyles);
  const { open, folded, toggle, fill, closing, turn } = useFolding();
  const [bodyHeight, setBodyHeight] = useState(0);
  const height = closing.interpolate({ inputRange: [0, 1], outputRange: [bodyHeight, 0] });
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['270deg', '90deg'] });

  return (
    <View style={styles.box}>
      <Pressable accessibilityRole="button" aria-expanded={open} onPress={toggle} style={styles.header}>
        <Sans font="SemiBold" numberOfLines={1} style={styles.title}>
          {title}
        </Sans>
        <View style={styles.toggle}>
          <Animated.View style={[styles.fill, { opacity: fill }]} />
          <Animated.View style={{ transform: [{ rotate }] }}>
            <SvgIcon
              name="chevron_right"
              width={20}
              height={20}
              fill={open ? styles.fill.backgroundColor : getColors().branco}
            />
          </Animated.View>
        </View>
      </Pressable>
      <Animated.View style={[styles.area, { height }]}>
        {!folded && (
          <View style={[styles.body, style]} onLayout={({ nativeEvent }) => setBodyHeight(nativeEvent.layout.height)}>
            {children}
          </View>
        )}
      </Animated.View>
    </View>
  );
}

const getStyles = (state: ColourState) => {
  const color = getCorPrimariaAplicacao(state);
  return StyleSheet.create({
    box: { borderRadius: 10, backgroundColor: applyAlpha(color, 5) },
    header: { minHeight: 54, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 15 },
    title: { flex: 1, fontSize: 16 },
    toggle: {
      width: 38,
      height: 24,
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      borderWidth: 1,
      borderRadius: 12,
      borderColor: color,
    },
    fill: { ...StyleSheet.absoluteFill, backgroundColor: color },
    area: { overflow: 'hidden' },
    body: { position: 'absolute', top: 0, width: '100%' },
  });
};
