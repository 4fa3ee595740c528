import { useEffect, useMemo, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import BlobUtil from 'react-native-blob-util';
import Pdf from 'react-native-pdf';
import { Notice } from '../Notice';
import { random } from '../random';
import { cacheNameOf, isWebAddress } from './cacheName';
import type { PdfPagesProps } from './types';

function removeCopy(name: string) {
  BlobUtil.fs.unlink(`${BlobUtil.fs.dirs.CacheDir}/${name}`).catch(() => undefined);
}

export function PdfPages({ uri, scale, horizontal, onLoad, onError, style }: PdfPagesProps) {
  const isKept = isWebAddress(uri);
  const [failed, setFailed] = useState<string>();
  const name = useMemo(() => (isWebAddress(uri) ? cacheNameOf(uri) : `${random.uuid()}.pdf`), [uri]);

  // The copy of a document that came as text lives as long as it is shown.
  useEffect(() => {
    if (!isKept) return () => removeCopy(name);
  }, [isKept, name]);

  return (
    <View style={[styles.pages, style]}>
      <Pdf
        source={{ uri, cache: isKept, cacheFileName: name }}
        scale={scale}
        horizontal={horizontal}
        trustAllCerts={false}
        renderActivityIndicator={() => <ActivityIndicator accessibilityLabel="Carregando" />}
        onLoadComplete={(pages, filePath) => onLoad?.({ filePath, pages })}
        onError={(error) => {
          // An answer that was no document would otherwise be shown from the copy for ever.
          removeCopy(name);
          setFailed(uri);
          onError?.(error);
        }}
        style={styles.pages}
      />
      {uri !== '' && failed === uri && !onError && <Notice text="Não foi possível carregar o documento." />}
    </View>
  );
}

const styles = StyleSheet.create({ pages: { backgroundColor: '#fff', flex: 1 } });
