/*
 * Draws one option as a pressable row, with a check mark if it is chosen, its title in semi-bold
 * and its further lines below. A screen reader hears a checkbox or a radio button, depending on
 * `multiple`. The row keeps no state: `chosen` and `locked` come from the list.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { says } from '../../../src/platform/screenReader';
import { IconCheck, Sans, useColors } from '../../ui';
import type { SelectOption } from './options';

interface OptionRowProps {
  option: SelectOption;
  idForm: string;
  multiple: boolean;
  chosen: boolean;
  /** The option can't be changed. */
  locked: boolean;
  /**
   * Called for a chosen row too, which is how a choice is taken back; a locked row never calls it.
   */
  onPress(): void;
}

export function OptionRow({ option, idForm, multiple, chosen, locked, onPress }: OptionRowProps) {
  const { primary, line } = useColors(idForm);
  // The label ['Um', 'primeiro'] gives the title 'Um' and one further line, 'primeiro'.
  const [title, ...others] = option.label;
  return (
    <Pressable
      {...says.choice(multiple ? 'checkbox' : 'radio', chosen)}
      disabled={locked}
      onPress={onPress}
      style={({ pressed }) => [styles.row, { borderBottomColor: line }, pressed && styles.pressed]}
    >
      {chosen && <IconCheck fill={primary} width={18} height={18} />}
      <View style={styles.lines}>
        <Sans font="SemiBold" style={styles.title}>
          {title}
        </Sans>
        {others.map((text, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the lines of an option never change their order
          <Sans key={index}>{text}</Sans>
        ))}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 15,
    paddingVertical: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  pressed: { opacity: 0.6 },
  lines: { flex: 1 },
  title: { fontSize: 15 },
});
