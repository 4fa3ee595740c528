import { type ComponentRef, useImperativeHandle, useRef, useState } from 'react';
import { Platform } from 'react-native';
import LibraryMap, { Marker, PROVIDER_GOOGLE } from 'react-native-maps';
import type { MapHandle, MapMarkerProps, MapViewProps } from './types';

export type { Coordinates, MapHandle, MapMarkerProps, MapViewProps } from './types';

const isAndroid = Platform.OS === 'android';
const provider = isAndroid ? PROVIDER_GOOGLE : undefined;

/**
 * Android ends the map of a covered screen. The next one stands where the member has left the first, but is ready once
 * more, and would then go to its region again. So there the map has a region only until it has reached it.
 */
export function MapView({ ref, region, bottomInset, onReady, ...props }: MapViewProps) {
  const map = useRef<ComponentRef<typeof LibraryMap>>(null);
  useImperativeHandle<MapHandle | null, MapHandle | null>(ref, () => map.current, []);
  const [isReady, setIsReady] = useState(false);
  const [reached, setReached] = useState<string>();
  const place = JSON.stringify(region);
  const isOnTheWay = isReady && place !== reached;
  return (
    <LibraryMap
      {...props}
      ref={map}
      provider={provider}
      region={isOnTheWay || !isAndroid ? region : undefined}
      mapPadding={bottomInset ? { top: 0, right: 0, bottom: bottomInset, left: 0 } : undefined}
      onMapReady={() => {
        setIsReady(true);
        if (!isReady) onReady?.();
      }}
      onRegionChangeComplete={() => isOnTheWay && setReached(place)}
    />
  );
}

export const MapMarker = ({ onPress, ...props }: MapMarkerProps) => <Marker {...props} onPress={() => onPress?.()} />;
