import { type ReactNode, type Ref, useEffect, useRef, useState } from 'react';
import { FlatList, type ScrollViewProps, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { UploadedDoc } from '../types';

/**
 * A browser doesn't report the end of a swipe, so the list counts as stopped after this time without a scroll event.
 */
const REST_MS = 120;

interface PagesProps {
  ref: Ref<FlatList<UploadedDoc>>;
  docs: readonly UploadedDoc[];
  current: number;
  scrollEnabled: boolean;
  onRest(index: number): void;
  renderPage(doc: UploadedDoc, index: number): ReactNode;
}

/** Only the current page and its two neighbours draw their documents. */
export function Pages({ ref, docs, current, scrollEnabled, onRest, renderPage }: PagesProps) {
  const { width } = useWindowDimensions();
  const [height, setHeight] = useState<number>();
  const [first] = useState(current);
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(resting.current), []);

  const restAfter =
    (milliseconds: number): ScrollViewProps['onScroll'] =>
    ({ nativeEvent }) => {
      const index = Math.round(nativeEvent.contentOffset.x / width);
      clearTimeout(resting.current);
      resting.current = setTimeout(() => onRest(index), milliseconds);
    };

  return (
    <FlatList
      ref={ref}
      testID="document-pages"
      tabIndex={0}
      data={docs}
      horizontal
      pagingEnabled
      scrollEnabled={scrollEnabled}
      showsHorizontalScrollIndicator={false}
      initialScrollIndex={first}
      initialNumToRender={2}
      // Every page has at least an empty frame, because a browser can't scroll to a page that isn't mounted.
      windowSize={2 * docs.length + 1}
      maxToRenderPerBatch={docs.length}
      keyExtractor={(_, index) => String(index)}
      getItemLayout={(_, index) => ({ index, length: width, offset: width * index })}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      onScroll={restAfter(REST_MS)}
      scrollEventThrottle={16}
      onMomentumScrollEnd={restAfter(0)}
      renderItem={({ item, index }) => (
        <View style={{ width, height }}>{Math.abs(index - current) <= 1 && renderPage(item, index)}</View>
      )}
      style={styles.pages}
    />
  );
}

const styles = StyleSheet.create({ pages: { flex: 1, backgroundColor: '#EEEEEE' } });
