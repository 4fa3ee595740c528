import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CarouselComponent } from '../../components';
import { useContentWidth, useStyles } from '../../ui/theme';

/** A single card takes the whole width; of several, the next one shows at the side. */
export function CardCarousel<Item>({ items, renderCard }: { items: Item[]; renderCard: (item: Item) => ReactNode }) {
  const styles = useStyles(getStyles);
  const contentWidth = useContentWidth();
  const single = items.length === 1;
  return (
    <CarouselComponent
      data={items}
      width={single ? contentWidth - 30 : undefined}
      renderItem={({ item }) => <View style={[styles.card, !single && styles.spaced]}>{renderCard(item)}</View>}
    />
  );
}

const getStyles = () => StyleSheet.create({ card: { flexGrow: 1 }, spaced: { marginRight: 10 } });
