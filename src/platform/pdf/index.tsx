import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Pdf from 'react-native-pdf';
import { files } from '../files';
import { toAddress } from '../files/paths';
import type { PdfPagesProps } from './types';
import { useLocalCopy } from './useLocalCopy';

/** The library only draws a local file. Its own cache either never downloads again, or deletes the old copy first. */
export function PdfPages(props: PdfPagesProps) {
  const { scale, horizontal, onLoad, style } = props;
  const { path, isOld, hasFailed, fail } = useLocalCopy(files, props);
  const loading = <ActivityIndicator accessibilityLabel="Carregando" style={styles.pages} />;
  return (
    <View style={[styles.pages, style]}>
      {path ? (
        <Pdf
          source={{ uri: toAddress(path) }}
          scale={scale}
          horizontal={horizontal}
          renderActivityIndicator={() => loading}
          onLoadComplete={(pages) => onLoad?.({ filePath: path, pages, isOld })}
          onError={(error) => fail(error as Error)}
          style={styles.pages}
        />
      ) : (
        !hasFailed && loading
      )}
    </View>
  );
}

const styles = StyleSheet.create({ pages: { backgroundColor: '#fff', flex: 1 } });
