/*
 * Shows a combobox's options in a full-screen modal with a search field. The typed text filters
 * the list at each render, and a press on a row passes its option to onChoose. The parent stores
 * the choice and controls visible, so nothing here closes the modal by itself. The close button
 * and the system's request to close both call onClose, which leaves the answer alone.
 */
import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, TextInput, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { KeyboardRoom } from '../../../src/platform/keyboard/KeyboardRoom';
import { LiveRegion } from '../../../src/platform/liveRegion/LiveRegion';
import { Modal } from '../../../src/platform/modal';
import { says } from '../../../src/platform/screenReader';
import { toSearch, withPlainApostrophes } from '../../../src/platform/text/search';
import { MAX_TEXT_SIZE } from '../../../src/platform/text/size';
import type { Option } from '../../types';
import { IconCheck, IconSearch, Sans } from '../../ui';
import { fixed } from '../../ui/colors';
import { shadesOf } from './shades';

/**
 * Heading and spoken name of the list; the combobox also shows it while nothing is chosen.
 */
export const PROMPT = 'Selecionar opção';

/**
 * Counted after toSearch has processed the text. Shorter searches leave the whole list in view.
 */
const MIN_SEARCH = 4;

/**
 * Ignores case and finds the text anywhere in a label: "paul" keeps "São Paulo", whereas "pau" is
 * one character short and filters nothing.
 */
function filterOptions(options: Option[], typed: string) {
  const search = toSearch(typed).toLowerCase();
  if (search.length < MIN_SEARCH) return options;
  // A missing label becomes an empty string, which no search of this length can match. String also
  // covers a label that arrives as a number.
  return options.filter(({ label = '' }) => withPlainApostrophes(String(label)).toLowerCase().includes(search));
}

interface ChooserProps {
  visible: boolean;
  options: Option[];
  chosen?: Option;
  primaryColor: string;
  /**
   * Has to hide the list too, since a press on a row does nothing else.
   */
  onChoose(option: Option): void;
  onClose(): void;
}

/** The combobox's full-screen list. Its search text stays while it is closed. */
export function Chooser({ visible, options, chosen, primaryColor, onChoose, onClose }: ChooserProps) {
  const [search, setSearch] = useState('');
  const { tint, text, hint } = shadesOf(primaryColor);
  // Taps persist in the list, so that the first tap on a row chooses it while the keyboard is open
  // instead of just closing the keyboard. Rows are compared with the chosen option by value. The
  // check for undefined matters for an option without a value, which would otherwise look chosen
  // when nothing is.
  return (
    <Modal visible={visible} animationType="slide" onRequestClose={onClose} aria-label={PROMPT}>
      <SafeAreaView style={styles.screen}>
        <KeyboardRoom>
          <Header color={text} onClose={onClose} />
          <View style={[styles.search, { backgroundColor: tint }]}>
            <IconSearch fill={primaryColor} width={20} height={20} />
            <TextInput
              value={search}
              onChangeText={setSearch}
              placeholder="Pesquisar"
              placeholderTextColor={hint}
              accessibilityLabel="Pesquisar"
              autoCorrect={false}
              returnKeyType="search"
              maxFontSizeMultiplier={MAX_TEXT_SIZE}
              hitSlop={4}
              style={styles.entry}
            />
          </View>
          <FlatList
            data={filterOptions(options, search)}
            keyExtractor={({ value, label }) => `${value} ${label}`}
            keyboardShouldPersistTaps="handled"
            initialNumToRender={20}
            renderItem={({ item }) => (
              <Row
                label={item.label}
                isChosen={chosen !== undefined && item.value === chosen.value}
                color={primaryColor}
                onPress={() => onChoose(item)}
              />
            )}
            ListEmptyComponent={NoResults}
          />
        </KeyboardRoom>
      </SafeAreaView>
    </Modal>
  );
}

/**
 * The empty view at the end balances the close button and so keeps the title in the middle. Font
 * scaling is off, so that a large text setting can't widen one side.
 */
function Header({ color, onClose }: { color: string; onClose(): void }) {
  return (
    <View style={styles.header}>
      <Pressable role="button" onPress={onClose} style={styles.side}>
        <Sans allowFontScaling={false} style={[styles.close, { color }]}>
          Fechar
        </Sans>
      </Pressable>
      <Sans font="SemiBold" accessibilityRole="header" allowFontScaling={false} style={styles.title}>
        {PROMPT}
      </Sans>
      <View style={styles.side} />
    </View>
  );
}

/**
 * Announced as a radio button, because the list takes a single choice. The box for the check mark
 * keeps its width when empty, so that all labels line up.
 */
function Row({
  label,
  isChosen,
  color,
  onPress,
}: {
  label: string;
  isChosen: boolean;
  color: string;
  onPress(): void;
}) {
  return (
    <Pressable
      {...says.choice('radio', isChosen)}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.check}>{isChosen && <IconCheck fill={color} width={18} height={18} />}</View>
      <View style={styles.label}>
        <Sans font={isChosen ? 'SemiBold' : 'Regular'} style={styles.labelText}>
          {label}
        </Sans>
      </View>
    </Pressable>
  );
}

/**
 * The live region speaks these values in the order written here, so the title has to stay first.
 */
const noResults = { title: 'Nenhum resultado encontrado', text: 'Tente outros termos' };

/**
 * Defined outside Chooser to keep the same identity between renders. A component created inside
 * would be mounted anew with each typed character.
 */
const NoResults = () => (
  <LiveRegion says={Object.values(noResults)} style={styles.empty}>
    <Sans font="SemiBold" style={styles.emptyTitle}>
      {noResults.title}
    </Sans>
    <Sans>{noResults.text}</Sans>
  </LiveRegion>
);

/**
 * The search entry is 36 high, and its hitSlop of 4 on both sides makes a touch target of 44. Its
 * minWidth of 0 lets it shrink within the row. The dividing line belongs to the label and not to
 * the row, so it starts 15 + 18 + 10 = 43 from the left, past the check mark.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: fixed.light },
  header: { flexDirection: 'row', alignItems: 'center' },
  side: { minWidth: 90, minHeight: 56, justifyContent: 'center', paddingLeft: 15 },
  close: { fontSize: 16 },
  title: { flex: 1, fontSize: 18, textAlign: 'center' },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 15,
    marginBottom: 10,
    paddingHorizontal: 12,
    borderRadius: 18,
  },
  entry: {
    flex: 1,
    minWidth: 0,
    minHeight: 36,
    padding: 0,
    color: fixed.textTitle,
    fontFamily: 'OpenSans-Regular',
    fontSize: 16,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingLeft: 15 },
  pressed: { opacity: 0.6 },
  check: { width: 18, height: 18 },
  label: {
    flex: 1,
    paddingVertical: 14,
    paddingRight: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: fixed.line,
  },
  labelText: { fontSize: 15 },
  empty: { alignItems: 'center', gap: 4, padding: 30 },
  emptyTitle: { color: fixed.text4, fontSize: 16, textAlign: 'center' },
});
