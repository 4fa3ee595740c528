/*
 * Shows the documents as pages to swipe through, between a header and a strip of thumbnails. One
 * index ties the three together: it changes when the pages come to rest or a thumbnail is pressed,
 * and the title, the drawn pages and the marked thumbnail follow from it. The full view takes away
 * header and strip, stops the swiping and enables the zoom. Failed loads and failed shares go back
 * to the caller by separate callbacks.
 */
import { useRef, useState } from 'react';
import { type FlatList, StyleSheet, useWindowDimensions } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { UploadedDoc } from '../types';
import { LoadingOpacity } from '../ui';
import { Header } from './Header';
import { Page } from './Page';
import { Pages } from './Pages';
import { Thumbs } from './Thumbs';
import { useShare } from './useShare';

interface GalleryProps {
  docs: readonly UploadedDoc[];
  primaryColor?: string;
  openIndex: number;
  closeFuction(): void;
  /** Both try to give the document another address. */
  onLoadFailure(index: number): Promise<string | undefined>;
  onShareFailure(index: number): Promise<string | undefined>;
}

export function Gallery({ docs, primaryColor, openIndex, closeFuction, ...failures }: GalleryProps) {
  const { width } = useWindowDimensions();
  const pages = useRef<FlatList<UploadedDoc>>(null);
  const [index, setIndex] = useState(openIndex);
  const [fullView, setFullView] = useState(false);
  const { sharing, share } = useShare(failures.onShareFailure);
  // The index may lie outside the list: with 3 documents, 7 becomes 2. An empty list gives -1 and
  // then 0, so `docs[current]` is undefined and the share button does nothing.
  const current = Math.max(0, Math.min(index, docs.length - 1));

  const toggleFullView = () => setFullView((full) => !full);
  // The index is set at once, so the page aimed at is drawn while the list still moves. On a
  // window 400 wide, thumbnail 3 scrolls to 1200, which `Pages` rounds back to 3 when it rests.
  const onPressItemThumb = (pressed: number) => {
    setIndex(pressed);
    pages.current?.scrollToOffset({ offset: pressed * width });
  };

  return (
    <>
      <SafeAreaView edges={['top', 'bottom']} style={styles.screen}>
        {!fullView && (
          <Header
            title={`Arquivo ${current + 1} de ${docs.length}`}
            color={primaryColor}
            onClose={closeFuction}
            onShare={() => docs[current] && share(docs[current], current)}
          />
        )}
        <Pages
          // When the phone is turned, the pages are laid out again, starting at the current one.
          key={width}
          ref={pages}
          docs={docs}
          current={current}
          scrollEnabled={!fullView}
          onRest={setIndex}
          renderPage={(doc, index) => (
            <Page
              doc={doc}
              primaryColor={primaryColor}
              fullView={fullView}
              toggleFullView={toggleFullView}
              onFailure={() => failures.onLoadFailure(index)}
            />
          )}
        />
        {!fullView && (
          <Thumbs
            docs={docs}
            current={current}
            primaryColor={primaryColor}
            onPressItemThumb={onPressItemThumb}
            onFailure={failures.onLoadFailure}
          />
        )}
      </SafeAreaView>
      {sharing && <LoadingOpacity color={primaryColor} opacity={70} />}
    </>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
