import { type ComponentProps, type ReactElement, type ReactNode, useMemo } from 'react';
import { type SectionListProps, StyleSheet } from 'react-native';
import type { Talvez } from '../../core/types';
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
  /** Stands under the option cards, also over the empty view. */
  filter?: ReactNode;
  /** With all their records; the list shows the first `quantidade` of each. */
  sections: readonly SectionByContrato<Item>[];
  quantidade?: Talvez<number>;
  showRelacionamento?: boolean;
  renderItem: (info: { item: Item }) => ReactElement;
  /** What a section without records says. */
  emptySectionMessage?: string;
  /** For a list without any record. */
  empty?: ComponentProps<typeof EmptyList>;
  onHistorico: (section: SectionByContrato<Item>) => void;
  scrolled: ScrolledHeader;
}

/** The first records of each of the member's contracts, with the way to the others. It stands in a `ScreenFrame`. */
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
