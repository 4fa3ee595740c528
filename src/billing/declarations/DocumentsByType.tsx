import { type SectionListProps, StyleSheet } from 'react-native';
import type { ScrolledHeader } from '../../ui/header/useScrolledHeader';
import { FooterList, HeaderList, SectionHeader, SectionListBase } from '../../ui/lists';
import { useStyles } from '../../ui/theme';
import { CardItemLista, type Documento, EmptyList } from './listParts';
import { isEmptyList } from './sections';

interface DocumentsByTypeProps<Item, Section>
  extends Pick<SectionListProps<Item, Section>, 'sections' | 'keyExtractor' | 'renderSectionFooter'> {
  title?: string;
  /** Without it the cards can't be pressed. */
  onOpen?: (item: Item) => void;
  /** Shown if no type has a document. */
  empty: { titulo: string; mensagem: string };
  scrolled: ScrolledHeader;
}

interface DocumentType<Item> {
  nome?: string;
  data: readonly Item[];
  /** The member can ask for a document of any period, even if the type has no ready ones. */
  ativaSelecaoPeriodo?: boolean;
}

/** A list of documents with a heading for each type. Must be inside a `ScreenFrame`. */
export function DocumentsByType<Item extends Documento, Section extends DocumentType<Item>>({
  title,
  sections,
  onOpen,
  empty,
  scrolled,
  ...list
}: DocumentsByTypeProps<Item, Section>) {
  const styles = useStyles(getStyles);
  const isEmpty = isEmptyList(sections) && !sections.some(({ ativaSelecaoPeriodo }) => ativaSelecaoPeriodo);
  return (
    <SectionListBase
      {...list}
      {...scrolled.scrolling}
      stickySectionHeadersEnabled
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
      sections={isEmpty ? [] : sections}
      renderSectionHeader={({ section }) => <SectionHeader section={section} paddingHorizontal={0} />}
      renderItem={({ item }) => <CardItemLista item={item} onPress={onOpen && (() => onOpen(item))} />}
      ListHeaderComponent={<HeaderList nomeFuncionalidade={title} />}
      ListEmptyComponent={<EmptyList {...empty} />}
      ListFooterComponent={<FooterList />}
    />
  );
}

const getStyles = () => StyleSheet.create({ content: { paddingHorizontal: 15 } });
