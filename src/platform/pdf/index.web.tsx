import type { PDFDocumentProxy } from 'pdfjs-dist';
import { useEffect, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { Notice } from '../Notice';
import { PdfPage } from './PdfPage.web';
import { readDocument } from './readDocument.web';
import type { PdfPagesProps } from './types';

async function open(uri: string) {
  const [{ filePath, content }, library] = await Promise.all([readDocument(uri), import('pdfjs-dist')]);
  library.GlobalWorkerOptions.workerSrc = '/pdf.worker.min.mjs';
  return { filePath, document: await library.getDocument({ data: content }).promise };
}

/** A double click zooms, as a double tap does on a phone. */
export function PdfPages({ uri, scale = 1, horizontal = false, onLoad, onError, style }: PdfPagesProps) {
  const [document, setDocument] = useState<PDFDocumentProxy | null>(null);
  const [failed, setFailed] = useState<string>();
  const [width, setWidth] = useState(0);
  const [zoom, setZoom] = useState(scale);

  // biome-ignore lint/correctness/useExhaustiveDependencies: new handlers are no reason to open the document again
  useEffect(() => {
    let current = true;
    const opening = open(uri);
    opening.then(
      ({ filePath, document: opened }) => {
        if (!current) return;
        setDocument(opened);
        onLoad?.({ filePath, pages: opened.numPages });
      },
      (error) => {
        if (!current) return;
        setFailed(uri);
        onError?.(error);
      },
    );
    return () => {
      current = false;
      setDocument(null);
      opening.then(({ document: opened }) => opened.loadingTask.destroy()).catch(() => undefined);
    };
  }, [uri]);

  const pages = Array.from({ length: document?.numPages ?? 0 }, (_, index) => index + 1);
  return (
    <View style={[styles.pages, style]} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {!document && <ActivityIndicator accessibilityLabel="Carregando" color="#999" style={styles.loading} />}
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
      {uri !== '' && failed === uri && !onError && <Notice text="Não foi possível carregar o documento." />}
    </View>
  );
}

const styles = StyleSheet.create({
  pages: { backgroundColor: '#fff', flex: 1 },
  loading: { ...StyleSheet.absoluteFill },
});
