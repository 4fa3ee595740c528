import { type ComponentProps, type ReactElement, type ReactNode, useMemo } from 'react';
import { type SectionListProps, StyleSheet } from 'react-native';
import type { Numerico } from '../../core/types';
import type { ScrolledHeader } from '../header/useScrolledHeader';
import {
  EmptyList,
  FooterList,
  HeaderList,
  isEmptySectionList,
  type OpcaoSolicitacao,
  type SectionByContrato,
  SectionFooterEmpty,
  SectionHeaderByContrato,
  SectionListBase,
  showLimitedSectionList,
} from '../lists';
import { useStyles } from '../theme';

interface ListByContratoProps<Item> extends Pick<SectionListProps<Item>, 'keyExtractor' | 'refreshControl'> {
  title?: string;
  headerOptions?: readonly OpcaoSolicitacao[];
  /** Drawn below the option cards, even if the list is empty. */
  filter?: ReactNode;
  /** The sections with all their records. The list shows only the first `quantidade` of each. */
  sections: readonly SectionByContrato<Item>[];
  quantidade?: Numerico;
  showRelacionamento?: boolean;
  renderItem: (info: { item: Item }) => ReactElement;
  /** The text in a section without records. */
  emptySectionMessage?: string;
  /** The view for a list without any records. */
  empty?: ComponentProps<typeof EmptyList>;
  onHistorico: (section: SectionByContrato<Item>) => void;
  scrolled: ScrolledHeader;
}

/** The first records of each contract, with a button for all of them. Use it in a `ScreenFrame`. */
export function ListByContrato<Item>({
  title,
  headerOptions,
  filter,
  sections,
  quantidade,
  showRelacionamento,
  emptySectionMessage,
  empty,
  onHistorico,
  scrolled,
  ...list
}: ListByContratoProps<Item>) {
  const styles = useStyles(getStyles);
  const shown = useMemo(
    () =>
      isEmptySectionList(sections) ? [] : showLimitedSectionList<Item, SectionByContrato<Item>>(sections, quantidade),
    [sections, quantidade],
  );

  return (
    <SectionListBase<Item, SectionByContrato<Item>>
      {...list}
      {...scrolled.scrolling}
      stickySectionHeadersEnabled
      sections={shown}
      contentContainerStyle={styles.content}
      renderSectionHeader={({ section }) => (
        <SectionHeaderByContrato section={section} showRelacionamento={showRelacionamento} />
      )}
      renderSectionFooter={({ section }) => (
        <SectionFooterEmpty section={section} message={emptySectionMessage} callback={() => onHistorico(section)} />
      )}
      ListHeaderComponent={
        <>
          <HeaderList nomeFuncionalidade={title} headerOptions={headerOptions} />
          {filter}
        </>
      }
      ListEmptyComponent={<EmptyList {...empty} />}
      ListFooterComponent={<FooterList />}
    />
  );
}

const getStyles = () => StyleSheet.create({ content: { paddingHorizontal: 15 } });
