import type { PDFDocumentProxy } from 'pdfjs-dist';
import { useEffect, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { files, readFile } from '../files/index.web';
import { PdfPage } from './PdfPage.web';
import type { PdfPagesProps } from './types';
import { useLocalCopy } from './useLocalCopy';

async function open(path: string) {
  const [file, library] = await Promise.all([readFile(path), import('pdfjs-dist')]);
  library.GlobalWorkerOptions.workerSrc = '/pdf.worker.min.mjs';
  return library.getDocument({ data: await file.arrayBuffer() }).promise;
}

/** A double click zooms, as a double tap does on a phone. */
export function PdfPages(props: PdfPagesProps) {
  const { scale = 1, horizontal = false, onLoad, style } = props;
  const { path, isOld, hasFailed, fail } = useLocalCopy(files, props);
  const [document, setDocument] = useState<PDFDocumentProxy | null>(null);
  const [width, setWidth] = useState(0);
  const [zoom, setZoom] = useState(scale);

  // biome-ignore lint/correctness/useExhaustiveDependencies: new handlers are no reason to open the document again
  useEffect(() => {
    if (!path) return;
    let current = true;
    const opening = open(path);
    opening.then(
      (opened) => {
        if (!current) return;
        setDocument(opened);
        onLoad?.({ filePath: path, pages: opened.numPages, isOld });
      },
      (error) => current && fail(error),
    );
    return () => {
      current = false;
      setDocument(null);
      opening.then((opened) => opened.loadingTask.destroy()).catch(() => undefined);
    };
  }, [path]);

  const pages = Array.from({ length: document?.numPages ?? 0 }, (_, index) => index + 1);
  return (
    <View style={[styles.pages, style]} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {!document && !hasFailed && (
        <ActivityIndicator accessibilityLabel="Carregando" color="#999" style={styles.loading} />
      )}
      <ScrollView tabIndex={0} horizontal={horizontal}>
        <ScrollView
          tabIndex={0}
          horizontal={!horizontal}
          contentContainerStyle={{ flexDirection: horizontal ? 'row' : 'column' }}
        >
          {/* biome-ignore lint/a11y/noStaticElementInteractions: a shortcut; the browser's own zoom does the same */}
          <div
            onDoubleClick={() => setZoom(zoom === scale ? scale * 2 : scale)}
            style={{ display: 'flex', flexDirection: horizontal ? 'row' : 'column', gap: 10 }}
          >
            {document &&
              width > 0 &&
              pages.map((number) => <PdfPage key={number} document={document} number={number} width={width * zoom} />)}
          </div>
        </ScrollView>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  pages: { backgroundColor: '#fff', flex: 1 },
  loading: { ...StyleSheet.absoluteFill },
});
