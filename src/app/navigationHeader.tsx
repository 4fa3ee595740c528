import { useNavigation } from '@react-navigation/native';
import { Platform, Pressable, StyleSheet } from 'react-native';
import { type ColourState, getEstiloNavigationBar } from '../core/colourScheme/slice';
import { useSelector } from '../core/store';
import { SvgIcon } from '../ui/icons';
import { Sans } from '../ui/text';
import { getColors, useStyles } from '../ui/theme';

const getBackColour = (state: ColourState) => getEstiloNavigationBar(state)?.corVoltarNavegacao ?? getColors().preto00;

const getStyles = (state: ColourState) =>
  StyleSheet.create({
    button: { minHeight: 44, justifyContent: 'center' },
    label: { color: getBackColour(state), fontSize: 15 },
    pressed: { opacity: 0.5 },
  });

/** The phones' own bars keep a like distance by themselves. */
const marginOf = (inset: number) => (Platform.OS === 'web' ? inset : 0);

/** The back arrow at the left of a stack's header. `inset` is its distance from the screen's edge. */
export function BackButton({ inset }: { inset: number }) {
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  const fill = useSelector(getBackColour);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Voltar"
      hitSlop={8}
      onPress={() => navigation.goBack()}
      style={({ pressed }) => [styles.button, { marginLeft: marginOf(inset) }, pressed && styles.pressed]}
    >
      <SvgIcon name="arrow_back" width={28} height={28} fill={fill} />
    </Pressable>
  );
}

/** A text at the right of a stack's header that does something. */
export function HeaderAction({ label, inset, onPress }: { label: string; inset: number; onPress: () => void }) {
  const styles = useStyles(getStyles);
  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={8}
      onPress={onPress}
      style={({ pressed }) => [styles.button, { marginRight: marginOf(inset) }, pressed && styles.pressed]}
    >
      <Sans font="SemiBold" style={styles.label}>
        {label}
      </Sans>
    </Pressable>
  );
}
