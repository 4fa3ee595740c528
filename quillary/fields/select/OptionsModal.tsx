/*
 * Draws the open list: a header, a search box, the rows in sections, a status below them and, if
 * several options can be chosen, a bar to clear or confirm. It keeps no state of its own. Rows and
 * search text come in through `list` and the choice through `chosen`; typing goes out through
 * `list.setSearch` and a tap on a row through `onChoose`. The owner then passes new props, and
 * decides when the list closes.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, Pressable, SectionList, StyleSheet, TextInput, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { KeyboardRoom } from '../../../src/platform/keyboard/KeyboardRoom';
import { Modal } from '../../../src/platform/modal';
import { MAX_TEXT_SIZE } from '../../../src/platform/text/size';
import { headerHeight } from '../../helpers/device';
import { IconSearch, Sans, useColors } from '../../ui';
import type { ChoiceFieldProps } from '../types';
import { OptionRow } from './OptionRow';
import { isAmong, type OptionSection, type SelectOption } from './options';

/**
 * The close button has this height, and `top` subtracts it from `headerHeight` so that padding and
 * bar together reach that height: with 100, the padding would be 44.
 */
const BAR_HEIGHT = 56;

/** The options as the open list shows them for the search text. */
export interface OptionList {
  /**
   * The text as typed. useRemoteOptions keeps it apart from the form it searches with, so the
   * input doesn't rewrite what the member enters.
   */
  search: string;
  setSearch(text: string): void;
  /**
   * A section without a title gets no header. Values may repeat within a section, because each
   * row's key starts with its index.
   */
  sections: OptionSection[];
  /**
   * Takes precedence over `isEmpty`: the notice waits until nothing is loading.
   */
  isLoading: boolean;
  /** Shows `notice` in place of the rows. */
  isEmpty: boolean;
  notice: ReactNode;
}

interface OptionsModalProps extends ChoiceFieldProps {
  visible: boolean;
  multiple: boolean;
  list: OptionList;
  chosen: SelectOption[];
  /**
   * The clear button doesn't ask this. SelectField locks a row only in a field with a single
   * choice, where that button isn't drawn.
   */
  isLocked(option: SelectOption): boolean;
  /**
   * The first tap on a row counts even while the keyboard is open, because the list sets
   * `keyboardShouldPersistTaps`; without it that tap would only close the keyboard.
   */
  onChoose(option: SelectOption): void;
  /**
   * Called by the header's button and by the confirm button, but not by the back action, which has
   * its own callback.
   */
  onClose(): void;
  /** The system's back action. */
  onBack(): void;
}

/** The full-screen list of a select field. */
export function OptionsModal({ list, chosen, isLocked, onChoose, onClose, onBack, ...props }: OptionsModalProps) {
  // `onChange` serves only the clear button here, which stores an empty list and leaves the modal
  // open.
  const { visible, multiple, component, idForm, onChange } = props;
  const { light, primary, text } = useColors(idForm);
  return (
    <Modal visible={visible} animationType="slide" onRequestClose={onBack} aria-label={component.label}>
      <SafeAreaView
        // Android draws the list under the status bar too.
        edges={{ top: 'maximum', bottom: 'additive' }}
        style={[styles.screen, styles.top, { backgroundColor: light }]}
      >
        <KeyboardRoom>
          <Header title={component.label} color={text.title} onClose={onClose} />
          <SearchBar {...props} list={list} />
          <SectionList
            sections={list.sections}
            keyExtractor={({ value }, index) => `${index} ${value}`}
            keyboardShouldPersistTaps="handled"
            stickySectionHeadersEnabled={false}
            renderSectionHeader={({ section: { title } }) =>
              title ? (
                <Sans font="SemiBold" accessibilityRole="header" style={styles.section}>
                  {title}
                </Sans>
              ) : null
            }
            renderItem={({ item }) => (
              <OptionRow
                option={item}
                idForm={idForm}
                multiple={multiple}
                chosen={isAmong(chosen, item)}
                locked={isLocked(item)}
                onPress={() => onChoose(item)}
              />
            )}
            renderSectionFooter={({ section: { hasMore } }) => (hasMore ? <MoreHint idForm={idForm} /> : null)}
            ListFooterComponent={<Status list={list} color={primary} />}
          />
          {multiple && <Actions {...props} onClear={() => onChange([])} onConfirm={onClose} />}
        </KeyboardRoom>
      </SafeAreaView>
    </Modal>
  );
}

/**
 * The button's size is fixed, so its text doesn't follow the system's font size. For a long title
 * the empty view opposite gives way first, from 90 down to 15, because its flexShrink is 1000
 * against the title's 1.
 */
function Header({ title, color, onClose }: { title?: string; color?: string; onClose(): void }) {
  return (
    <View style={styles.header}>
      <Pressable role="button" onPress={onClose} style={styles.side}>
        <Sans allowFontScaling={false} style={[styles.close, { color }]}>
          {' Fechar '}
        </Sans>
      </Pressable>
      <Sans font="SemiBold" accessibilityRole="header" allowFontScaling={false} style={styles.title}>
        {title}
      </Sans>
      <View style={styles.opposite} />
    </View>
  );
}

function SearchBar({ list, component, idForm }: ChoiceFieldProps & { list: OptionList }) {
  const { background, faint, text, textInput } = useColors(idForm);
  // A field of type 'select' gets the plain placeholder even with `autocomplete`. The 3 in the
  // other placeholder is written out, so it has to change together with MIN_SEARCH.
  const isAsked = component.autocomplete && component.type !== 'select';
  return (
    <View style={[styles.search, { backgroundColor: background }]}>
      <IconSearch fill={faint} />
      <TextInput
        value={list.search}
        onChangeText={list.setSearch}
        placeholder={isAsked ? 'Digite pelo menos 3 caracteres.' : 'Pesquisar'}
        placeholderTextColor={text.help}
        accessibilityLabel="Pesquisar"
        autoCorrect={false}
        returnKeyType="search"
        maxFontSizeMultiplier={MAX_TEXT_SIZE}
        style={[styles.entry, { color: textInput }]}
      />
    </View>
  );
}

/**
 * `toSections` asks for this hint only under the suggestions, so it goes away once the search text
 * reaches three characters.
 */
function MoreHint({ idForm }: { idForm: string }) {
  const { subtitle, text } = useColors(idForm);
  return (
    <View style={styles.more}>
      <IconSearch fill={subtitle} width={18} height={18} />
      <Sans style={{ color: text.help }}>Encontre mais resultados na busca</Sans>
    </View>
  );
}

function Status({ list, color }: { list: OptionList; color?: string }) {
  // As the footer of the list, the spinner stands below the rows that are already there and
  // doesn't replace them.
  if (list.isLoading) return <ActivityIndicator color={color} accessibilityLabel="Carregando" style={styles.loading} />;
  // Rows can still be on screen here: useRemoteOptions doesn't count the section of chosen
  // options, so the notice may stand right below it.
  return list.isEmpty ? <View style={styles.notice}>{list.notice}</View> : null;
}

/**
 * Confirming only closes the list. Each tap on a row has already changed the form's value, so
 * there is nothing left to save, and closing another way discards nothing.
 */
function Actions({ idForm, onClear, onConfirm }: { idForm: string; onClear(): void; onConfirm(): void }) {
  const { danger, light, line, text } = useColors(idForm);
  return (
    <View style={[styles.actions, { borderTopColor: line }]}>
      <Pressable role="button" onPress={onClear} style={styles.action}>
        <Sans font="SemiBold" style={{ color: danger }}>
          LIMPAR TUDO
        </Sans>
      </Pressable>
      <Pressable role="button" onPress={onConfirm} style={[styles.action, { backgroundColor: text.title }]}>
        <Sans font="SemiBold" style={{ color: light }}>
          CONCLUIR
        </Sans>
      </Pressable>
    </View>
  );
}

/**
 * The title's first line has its middle at 17 + 22 / 2 = 28, half of BAR_HEIGHT, which is where
 * the button centres its text.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  top: { paddingTop: headerHeight - BAR_HEIGHT },
  header: { minHeight: BAR_HEIGHT, flexDirection: 'row' },
  side: { width: 90, height: BAR_HEIGHT, justifyContent: 'center', paddingHorizontal: 10 },
  close: { fontSize: 16 },
  // The first line is level with the button, and a long title grows downwards.
  title: {
    flexGrow: 1,
    flexShrink: 1,
    paddingTop: 17,
    paddingBottom: 12,
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
  },
  // Keeps a short title in the middle, and gives its room to a long one.
  opposite: { width: 90, minWidth: 15, flexShrink: 1000 },
  search: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 15,
    marginBottom: 10,
    paddingHorizontal: 12,
    borderRadius: 22,
  },
  entry: {
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    fontFamily: 'OpenSans-Regular',
    fontSize: 16,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  section: { paddingHorizontal: 15, paddingTop: 16, paddingBottom: 4, fontSize: 12 },
  more: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 15 },
  loading: { margin: 20 },
  notice: { paddingVertical: 30 },
  actions: { flexDirection: 'row', gap: 10, padding: 10, borderTopWidth: StyleSheet.hairlineWidth },
  action: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 4 },
});
