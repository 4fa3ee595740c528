import { StyleSheet } from 'react-native';
import { toNumber } from '../../core/helpers/values';
import { useStackNavigation } from '../../core/navigation/routes';
import type { Numerico } from '../../core/types';
import { FlatListBase } from '../../ui/lists';
import { useStyles } from '../../ui/theme';
import { DocItem } from './DocItem';
import { toDocument } from './documents';
import { ListFooter } from './ListFooter';
import type { ManuaisRevistasRoutes } from './routes';
import type { Publicacao } from './types';

const DEFAULT_MAX_SIZE = 5;

interface ListDocumentsProps {
  documents: Publicacao[];
  maxSizeList: Numerico;
  /** The area's name. */
  title: string;
}

/** The first covers of an area, side by side. */
export function ListDocuments({ documents, maxSizeList, title }: ListDocumentsProps) {
  const styles = useStyles(getStyles);
  const navigation = useStackNavigation<ManuaisRevistasRoutes>();
  const maxSize = toNumber(maxSizeList, DEFAULT_MAX_SIZE);
  const size = documents.length;
  return (
    <FlatListBase
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
      data={documents.slice(0, maxSize)}
      renderItem={({ item }) => (
        <DocItem
          title={item.descricao}
          imgSrc={item.capa_url}
          onPress={() => navigation.navigate('Detalhe_18', { document: toDocument(item, title) })}
          style={styles.item}
        />
      )}
      ListFooterComponent={
        <ListFooter
          listSize={size}
          maxSize={maxSize}
          onPress={() => navigation.navigate('ListaTipoPublicacao', { title, documents, size })}
        />
      }
    />
  );
}

const getStyles = () =>
  StyleSheet.create({ row: { paddingHorizontal: 15, paddingTop: 6, paddingBottom: 16 }, item: { marginRight: 15 } });
