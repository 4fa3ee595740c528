import type { Ref } from 'react';
import { FlatList, type FlatListProps, SectionList, type SectionListProps, StyleSheet } from 'react-native';
import { useFixedHeadings } from '../../platform/text/size';
import { useStyles } from '../theme';
import { Cell, keepRows } from './rows';

/** How much a list draws at once, and how far around what can be seen. */
const rendering = {
  initialNumToRender: 20,
  maxToRenderPerBatch: 20,
  windowSize: 10,
  updateCellsBatchingPeriod: 20,
  CellRendererComponent: Cell,
};

interface FlatListBaseProps<Item> extends FlatListProps<Item> {
  ref?: Ref<FlatList<Item>>;
}

/**
 * The application's list. Write `renderItem` inline, with inline handlers and styles: it needs no `useCallback`, `memo`
 * or `extraData`. Each drawing of the screen calls it for every mounted row, and draws a row again only if the result
 * has changed. Scrolling draws only the new rows.
 *
 * - Handlers (`on…`, `action`, `callback…`) don't count as a change: the row always calls the newest. These names are
 *   only for events; a function that a row calls while drawing needs another name.
 * - Styles and elements are compared by content, all else by identity: a record, list or function that is new at each
 *   drawing makes its row draw again. A record that changes must be replaced, not written to.
 */
export function FlatListBase<Item>({ contentContainerStyle, ...props }: FlatListBaseProps<Item>) {
  const styles = useStyles(getStyles);
  return (
    <FlatList
      strictMode
      {...rendering}
      {...props}
      renderItem={keepRows(props.renderItem)}
      contentContainerStyle={[styles.content, contentContainerStyle]}
    />
  );
}

interface SectionListBaseProps<Item, Section> extends SectionListProps<Item, Section> {
  ref?: Ref<SectionList<Item, Section>>;
}

/** `FlatListBase` with sections, whose headers and footers are kept like the rows. */
export function SectionListBase<Item, Section>({
  contentContainerStyle,
  stickySectionHeadersEnabled,
  ...props
}: SectionListBaseProps<Item, Section>) {
  const styles = useStyles(getStyles);
  const fixedHeadings = useFixedHeadings();
  return (
    <SectionList
      {...rendering}
      {...props}
      renderItem={keepRows(props.renderItem)}
      renderSectionHeader={keepRows(props.renderSectionHeader)}
      renderSectionFooter={keepRows(props.renderSectionFooter)}
      stickySectionHeadersEnabled={fixedHeadings && stickySectionHeadersEnabled}
      contentContainerStyle={[styles.content, contentContainerStyle]}
    />
  );
}

/** Makes the content fill the list, so that an empty view is in the middle. */
const getStyles = () => StyleSheet.create({ content: { flexGrow: 1 } });
