import type { Ref } from 'react';
import { FlatList, type FlatListProps, SectionList, type SectionListProps, StyleSheet } from 'react-native';
import { useStyles } from '../theme';

/** How much a list draws at once, and how far around what can be seen. */
const rendering = {
  initialNumToRender: 20,
  maxToRenderPerBatch: 20,
  windowSize: 10,
  updateCellsBatchingPeriod: 20,
};

interface FlatListBaseProps<Item> extends FlatListProps<Item> {
  ref?: Ref<FlatList<Item>>;
}

export function FlatListBase<Item>({ contentContainerStyle, ...props }: FlatListBaseProps<Item>) {
  const styles = useStyles(getStyles);
  return <FlatList {...rendering} {...props} contentContainerStyle={[styles.content, contentContainerStyle]} />;
}

interface SectionListBaseProps<Item, Section> extends SectionListProps<Item, Section> {
  ref?: Ref<SectionList<Item, Section>>;
}

export function SectionListBase<Item, Section>({
  contentContainerStyle,
  ...props
}: SectionListBaseProps<Item, Section>) {
  const styles = useStyles(getStyles);
  return <SectionList {...rendering} {...props} contentContainerStyle={[styles.content, contentContainerStyle]} />;
}

/** The content fills the list, so that an empty view stands in its middle. */
const getStyles = () => StyleSheet.create({ content: { flexGrow: 1 } });
