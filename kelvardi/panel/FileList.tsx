/*
 * Draws the scrolling part of the panel: the head it is given, a card for each file and a footer
 * with the totals. Data comes from the store through narrow selectors, while colours, the delete
 * permission and `onOpen` are passed down unchanged from the caller. With no files, a picture and
 * a short text take the place of the cards, and both heading and footer are left out.
 */
import type { ReactNode } from 'react';
import { FlatList, Image, StyleSheet, View } from 'react-native';
import { Movable, MovableRow } from '../../src/platform/touch/settled';
import { FileUploadItem } from '../cards/FileUploadItem';
import { connectionText } from '../connection/connectionText';
import picture from '../src/assets/images/img_help_upload.png';
import { statusDoc } from '../status';
import { useDocuments } from '../store';
import { colors, Text } from '../ui';

interface CardProps {
  primaryColor: string;
  allowDeleteFile: boolean;
  /**
   * Receives the file's key, not its record, so the caller looks the file up when the card is
   * opened.
   */
  onOpen(key: string): void;
}

/** The list reads only the keys and each row only its own file, so that progress redraws one card and the footer. */
export function FileList({ head, ...card }: CardProps & { head: ReactNode }) {
  // The selector returns a string because two strings with the same keys are equal, while a mapped
  // array would be a new object on each read. Progress changes leave the string as it was; adding,
  // removing or reordering files changes it.
  const keys: string[] = JSON.parse(useDocuments(({ data }) => JSON.stringify(data.docs.map(({ key }) => key))));
  const hasFiles = keys.length > 0;
  return (
    // The banner above moves the whole list. One that gets shorter may scroll back, and its rows don't hear of that.
    <Movable place={keys.length} style={styles.list}>
      <FlatList
        data={keys}
        keyExtractor={(key) => key}
        CellRendererComponent={MovableRow}
        renderItem={({ item }) => <Row fileKey={item} {...card} />}
        tabIndex={0}
        contentContainerStyle={styles.content}
        ListHeaderComponent={
          <>
            {head}
            {hasFiles && (
              <Text role="heading" style={styles.heading}>
                Arquivos enviados
              </Text>
            )}
          </>
        }
        ListEmptyComponent={NoFiles}
        ListFooterComponent={hasFiles ? ProgressTab : undefined}
      />
    </Movable>
  );
}

/**
 * The key may outlive its file for a moment, when the store has dropped the record but the list
 * still holds the old keys. The row then draws nothing.
 */
function Row({ fileKey, onOpen, ...card }: CardProps & { fileKey: string }) {
  const image = useDocuments(({ data }) => data.docs.find(({ key }) => key === fileKey));
  return image ? <FileUploadItem {...card} image={image} onOpen={() => onOpen(fileKey)} /> : null;
}

/** Is drawn again only when one of its texts changes. */
function ProgressTab() {
  const total = useDocuments(({ data }) => data.docs.length);
  // Files that failed or are still on their way count only in the total: two sent and one failed
  // give "2 de 3 arquivos enviados".
  const sent = useDocuments(({ data }) => data.docs.filter(({ status }) => status === statusDoc.success).length);
  const connection = useDocuments(({ data }) => connectionText(data.docs, data.connection));
  return (
    <View style={styles.footer}>
      <Text style={styles.count}>{`${sent} de ${total} arquivos enviados`}</Text>
      <Text style={styles.connection}>{connection}</Text>
    </View>
  );
}

const NoFiles = () => (
  <View style={styles.empty}>
    <Image source={picture} style={styles.picture} aria-hidden />
    <Text style={styles.emptyText}>Nenhum arquivo enviado</Text>
  </View>
);

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { flexGrow: 1, padding: 15 },
  heading: { marginTop: 24, marginBottom: 12, fontSize: 16, fontWeight: 'bold', color: colors.dark },
  footer: { alignItems: 'center', gap: 4, paddingVertical: 10 },
  count: { fontSize: 14, fontWeight: '600', color: colors.text },
  connection: { fontSize: 12, color: colors.cinzaText },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingVertical: 30 },
  picture: { width: 140, height: 140 },
  emptyText: { fontSize: 16, color: colors.cinzaText },
});
