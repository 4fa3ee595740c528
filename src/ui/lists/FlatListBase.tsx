import type { Ref } from 'react';
import { FlatList, type FlatListProps, SectionList, type SectionListProps, StyleSheet } from 'react-native';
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
 * or `extraData`. Each drawing of the screen calls it again for the mounted rows, so none goes stale, and a row is drawn
 * again only where the result differs from the last one. Scrolling draws the new rows alone.
 *
 * - Handlers (`on…`, `action`, `callback…`) are no difference: the row always calls the newest. They are for events;
 *   a function that a row calls in order to draw needs another name.
 * - Styles and elements are compared by content, all else by identity: a record, list or function that is made anew
 *   at each drawing costs a drawing of its row. As everywhere, a record that changes is replaced, not written to.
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
  ...props
}: SectionListBaseProps<Item, Section>) {
  const styles = useStyles(getStyles);
  return (
    <SectionList
      {...rendering}
      {...props}
      renderItem={keepRows(props.renderItem)}
      renderSectionHeader={keepRows(props.renderSectionHeader)}
      renderSectionFooter={keepRows(props.renderSectionFooter)}
      contentContainerStyle={[styles.content, contentContainerStyle]}
    />
  );
}

/** The content fills the list, so that an empty view stands in its middle. */
const getStyles = () => StyleSheet.create({ content: { flexGrow: 1 } });
