import { memo } from 'react';
import { useSelector } from '../../core/store';
import { MapMarker, type MapMarkerProps } from '../../platform/maps';
import { getCorPrimariaAplicacao } from '../theme';
import { isPinStyle, Pin } from './Pin';

type Id = string | number;

interface MarkerProps extends Omit<MapMarkerProps, 'coordinate' | 'children' | 'onPress'> {
  latitude: number;
  longitude: number;
  /** Any other name gives the map's own pin. */
  pinStyle?: string;
  id?: Id;
  onPressMarker?: (marker: { id?: Id; lat: number; lon: number }) => void;
}

const centre = { x: 0.5, y: 0.5 };

/** A place on the map. Its drawing is taken once, so that a map with many places stays smooth. */
export const Marker = memo(function Marker({
  latitude,
  longitude,
  pinStyle,
  id,
  onPressMarker,
  ...marker
}: MarkerProps) {
  const primary = useSelector(getCorPrimariaAplicacao);
  return (
    <MapMarker
      accessibilityLabel="Local no mapa"
      {...marker}
      coordinate={{ latitude, longitude }}
      flat
      anchor={centre}
      pinColor={primary}
      tracksViewChanges={false}
      onPress={() => onPressMarker?.({ id, lat: latitude, lon: longitude })}
    >
      {isPinStyle(pinStyle) ? <Pin pinStyle={pinStyle} /> : null}
    </MapMarker>
  );
});
