/*
 * Draws the row of small squares under the pages, with a picture for each image and an icon with
 * the extension for the rest. The current index sets the scroll offset, and an effect moves the
 * row whenever that offset changes. A press only reports its index; the mark moves when the parent
 * passes a new `current` back.
 */
import { useEffect, useRef, useState } from 'react';
import { FlatList, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { getItemType } from '../helpers';
import type { UploadedDoc } from '../types';
import { IconFile } from './IconFile';
import { Image } from './Image';

const SIDE = 48;
/**
 * The square plus the margin of 1 on both sides of a thumbnail. The list computes its layout from
 * this number, so it must change together with that margin.
 */
const STEP = SIDE + 2;

interface ThumbsProps {
  docs: readonly UploadedDoc[];
  current: number;
  primaryColor?: string;
  onPressItemThumb(index: number): void;
  onFailure(index: number): unknown;
}

/** The strip follows the current document, as far as it can scroll. */
export function Thumbs({ docs, current, primaryColor, onPressItemThumb, onFailure }: ThumbsProps) {
  const { width } = useWindowDimensions();
  const list = useRef<FlatList<UploadedDoc>>(null);
  // With 20 documents on a width of 400 the row is 1000 long and can scroll to 600: document 5
  // gives 250, document 15 gives 600 instead of 750. If the row is shorter than the window, the
  // upper limit is negative and the result is 0.
  const offset = Math.max(0, Math.min(current * STEP, docs.length * STEP - width));
  // Fixed at the first drawing, as it serves only as the list's start; later moves go through the
  // effect. It is rounded down because the list needs a whole index: 610 gives 12.
  const [first] = useState(Math.floor(offset / STEP));
  useEffect(() => list.current?.scrollToOffset({ offset }), [offset]);

  return (
    <FlatList
      ref={list}
      data={docs}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      initialScrollIndex={first}
      initialNumToRender={Math.ceil(width / STEP) + 1}
      windowSize={3}
      keyExtractor={(_, index) => String(index)}
      getItemLayout={(_, index) => ({ index, length: STEP, offset: STEP * index })}
      onContentSizeChange={() => list.current?.scrollToOffset({ offset, animated: false })}
      renderItem={({ item, index }) => (
        <Thumb
          doc={item}
          isCurrent={index === current}
          color={primaryColor}
          onPress={() => onPressItemThumb(index)}
          onFailure={() => onFailure(index)}
        />
      )}
      style={styles.strip}
    />
  );
}

interface ThumbProps {
  doc: UploadedDoc;
  isCurrent: boolean;
  color?: string;
  onPress(): void;
  onFailure(): unknown;
}

/**
 * The border lies outside the dimmed square, so it keeps its full colour. Only images can call
 * `onFailure`, since an icon loads nothing.
 */
function Thumb({ doc, isCurrent, color, onPress, onFailure }: ThumbProps) {
  const { type, extensao } = getItemType(doc);
  return (
    <View style={styles.thumb}>
      <View aria-hidden style={[styles.square, isCurrent && styles.dimmed]}>
        {type === 'image' ? (
          <Image isThumb source={doc.url} loadingColor={color} style={styles.square} onFailure={onFailure} />
        ) : (
          <View style={styles.icon}>
            <IconFile title={extensao} />
          </View>
        )}
      </View>
      {isCurrent && <View style={[StyleSheet.absoluteFill, styles.border, { borderColor: color }]} />}
      {/* Over the icon, not around it: its letters are no part of the button's name. */}
      <Pressable
        accessibilityRole="button"
        aria-label={`Ver ${doc.name || 'arquivo'}`}
        aria-current={isCurrent}
        accessibilityState={{ selected: isCurrent }}
        onPress={onPress}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

/**
 * Without `flexGrow: 0` the row would share the free height with the pages above it.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, height: STEP },
  thumb: { margin: 1 },
  square: { width: SIDE, height: SIDE, borderRadius: 6 },
  icon: { flex: 1, paddingLeft: 6 },
  dimmed: { opacity: 0.3 },
  border: { borderWidth: 2, borderRadius: 6 },
});
