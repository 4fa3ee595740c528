import { useRef, useState } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { DinamicHeader, MapaComponent, ScreenFrame } from '../../components';
import type { StackScreenProps } from '../../core/navigation/routes';
import type { MapHandle } from '../../platform/maps';
import { useFixedHeadings } from '../../platform/text/size';
import { Carousel, type CarouselHandle } from '../../ui/media';
import { useContentWidth, useStyles } from '../../ui/theme';
import { CardPrestador } from '../provider/CardPrestador';
import type { PrestadorNoMapa } from '../provider/position';
import type { RedeRoutes } from '../routes';
import type { Codigo } from '../types';
import { keyOf } from './rows';

const closeUp = { zoom: 18, heading: 0, pitch: 10, altitude: 1000 };

export function MapaPrestador({ route }: StackScreenProps<RedeRoutes, 'MapaPrestador'>) {
  const { prestadores } = route.params;
  return (
    <ScreenFrame header={<DinamicHeader showLine title={`Resultados (${prestadores.length})`} />}>
      <DetalheMapa markers={prestadores} />
    </ScreenFrame>
  );
}

/** The map and the cards. Choosing a provider in one of them also shows it in the other. */
function DetalheMapa({ markers }: { markers: PrestadorNoMapa[] }) {
  const styles = useStyles(getStyles);
  // Leaves room for the pins: where large texts make a card higher, it scrolls.
  const maxHeight = useWindowDimensions().height / (useFixedHeadings() ? 2 : 3);
  const itemWidth = useContentWidth() - 60;
  const map = useRef<MapHandle>(null);
  const carousel = useRef<CarouselHandle>(null);
  const current = useRef(0);
  const [cardsHeight, setCardsHeight] = useState(0);

  // Only the first height counts, because a new inset would stop the map's camera while it moves.
  const measureCards = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setCardsHeight((known) => known || layout.height);

  const flyTo = (index: number) => {
    current.current = index;
    const { latitude, longitude } = markers[index].coords;
    if (!latitude || !longitude) return;
    map.current?.animateCamera({ center: { latitude, longitude }, ...closeUp }, { duration: 1000 });
  };

  const bringCard = ({ id }: { id?: Codigo }) => {
    const index = markers.findIndex((marker) => marker.id === id);
    // The carousel reports only a change of card, so for the current card the map is moved here.
    if (index === current.current) flyTo(index);
    carousel.current?.snapTo(index);
  };

  return (
    <View style={styles.area}>
      <MapaComponent ref={map} markers={markers} markerAction={bringCard} bottomInset={cardsHeight} />
      <View style={styles.cards} onLayout={measureCards}>
        <Carousel
          ref={carousel}
          data={markers}
          keyExtractor={keyOf}
          renderItem={(item) => (
            <ScrollView style={{ maxHeight }} contentContainerStyle={styles.content}>
              <CardPrestador item={item} style={styles.card} />
            </ScrollView>
          )}
          itemWidth={itemWidth}
          inactiveScale={0.94}
          lockWhileSnapping
          removeClippedSubviews={markers.length > 10}
          onSnap={flyTo}
        />
      </View>
    </View>
  );
}

const getStyles = () =>
  StyleSheet.create({
    area: { flex: 1 },
    cards: { position: 'absolute', bottom: 0, left: 0 },
    content: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: 2, paddingBottom: 15 },
    card: { marginHorizontal: 0 },
  });
