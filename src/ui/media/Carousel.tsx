import { type ReactElement, type Ref, useState } from 'react';
import { Animated, FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { type CarouselHandle, useSnapping } from './useSnapping';

interface CarouselProps<Item> {
  data: readonly Item[];
  renderItem: (item: Item, index: number) => ReactElement | null;
  keyExtractor: (item: Item, index: number) => string;
  itemWidth: number;
  /** Where the current item is placed in the window. */
  align?: 'center' | 'start';
  /** Shows the first item again after the last. */
  loop?: boolean;
  /** Moves to the next item every few seconds. */
  autoplay?: boolean;
  /** Lets one swipe skip several items. */
  momentum?: boolean;
  /** The first item to show. */
  startIndex?: number;
  /** False: the member can't swipe, but `snapTo` still works. */
  swipeEnabled?: boolean;
  /** The size of the other items, as a share of the current one's. */
  inactiveScale?: number;
  /** The member can't touch the items while one moves into place. */
  lockWhileSnapping?: boolean;
  /** Removes items outside the screen from the view tree. */
  removeClippedSubviews?: boolean;
  /**
   * The carousel's name for screen readers. Also lets a keyboard focus it, so use it only if the items have no buttons.
   */
  label?: string;
  /** Called with the index of each item on which the carousel stops. */
  onSnap?: (index: number) => void;
  ref?: Ref<CarouselHandle>;
}

/** Items side by side, of which one is the current. The carousel is as wide as the window. */
export function Carousel<Item>({
  data,
  renderItem,
  keyExtractor,
  itemWidth,
  align = 'center',
  loop = false,
  autoplay = false,
  momentum = false,
  startIndex = 0,
  swipeEnabled = true,
  inactiveScale = 1,
  lockWhileSnapping = false,
  removeClippedSubviews,
  label,
  onSnap,
  ref,
}: CarouselProps<Item>) {
  const count = data.length;
  const items = loop && count > 1 ? [...data, ...data, ...data] : data;
  const isCopy = (slot: number) => items !== data && Math.floor(slot / count) !== 1;
  const [locked, setLocked] = useState(false);
  const onSnapping = lockWhileSnapping ? setLocked : undefined;
  const slots = items.length;
  const snapping = useSnapping({ count, slots, itemWidth, startIndex, autoplay, onSnap, onSnapping, ref });
  const [position] = useState(() => new Animated.Value(snapping.initialScrollIndex));
  const scaleOf = (slot: number) =>
    position.interpolate({
      inputRange: [slot - 1, slot, slot + 1],
      outputRange: [inactiveScale, 1, inactiveScale],
      extrapolate: 'clamp',
    });
  const { width } = useWindowDimensions();
  const room = width - itemWidth;
  const list = (
    <FlatList
      key={snapping.initialScrollIndex}
      {...snapping}
      {...(label && { role: 'group', 'aria-label': label, tabIndex: 0 })}
      horizontal
      onScroll={(event) => {
        position.setValue(event.nativeEvent.contentOffset.x / itemWidth);
        snapping.onScroll(event);
      }}
      scrollEnabled={swipeEnabled}
      removeClippedSubviews={removeClippedSubviews}
      data={items}
      keyExtractor={(item, slot) => `${Math.floor(slot / count)}/${keyExtractor(item, slot % count)}`}
      renderItem={({ item, index }) => (
        <Animated.View
          style={[{ width: itemWidth }, inactiveScale !== 1 && { transform: [{ scale: scaleOf(index) }] }]}
          aria-hidden={isCopy(index)}
        >
          {renderItem(item, index % count)}
        </Animated.View>
      )}
      getItemLayout={(_, index) => ({ length: itemWidth, offset: itemWidth * index, index })}
      showsHorizontalScrollIndicator={false}
      snapToInterval={itemWidth}
      disableIntervalMomentum={!momentum}
      decelerationRate="fast"
      scrollEventThrottle={16}
      style={{ width, flexGrow: 0 }}
      contentContainerStyle={align === 'start' ? { paddingRight: room } : { paddingHorizontal: room / 2 }}
    />
  );
  if (!lockWhileSnapping) return list;
  return (
    <View>
      {list}
      {/* Takes the touches, because a list that may not scroll any more can stop between two items. It always stays: a
          view that goes under a finger never tells those around it that the touch has ended. */}
      <View collapsable={false} style={[StyleSheet.absoluteFill, { pointerEvents: locked ? 'auto' : 'none' }]} />
    </View>
  );
}
