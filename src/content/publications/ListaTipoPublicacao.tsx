import { StyleSheet } from 'react-native';
import type { StackScreenProps } from '../../core/navigation/routes';
import { ScreenFrame } from '../../ui/frame';
import { useScrolledHeader } from '../../ui/header';
import { FlatListBase } from '../../ui/lists';
import { useStyles } from '../../ui/theme';
import { DocItem } from './DocItem';
import { toDocument, withCount } from './documents';
import { ListHeader } from './listParts';
import type { ManuaisRevistasRoutes } from './routes';

/** All publications of one area. */
export function ListaTipoPublicacao({
  route,
  navigation,
}: StackScreenProps<ManuaisRevistasRoutes, 'ListaTipoPublicacao'>) {
  const styles = useStyles(getStyles);
  const { title, documents, size } = route.params;
  const heading = withCount(title, size);
  const scrolled = useScrolledHeader(heading);
  return (
    <ScreenFrame scrolled={scrolled}>
      <FlatListBase
        {...scrolled.scrolling}
        data={documents}
        numColumns={3}
        columnWrapperStyle={styles.row}
        renderItem={({ item }) => (
          <DocItem
            title={item.descricao}
            imgSrc={item.capa_url}
            onPress={() => navigation.navigate('Detalhe_18', { document: toDocument(item, title) })}
            style={styles.item}
          />
        )}
        ListHeaderComponent={<ListHeader title={heading} />}
      />
    </ScreenFrame>
  );
}

const getStyles = () =>
  StyleSheet.create({
    row: { paddingTop: 6, paddingBottom: 16 },
    item: { width: `${100 / 3}%`, alignItems: 'center' },
  });
