import { type ComponentRef, useImperativeHandle, useRef } from 'react';
import { Platform } from 'react-native';
import LibraryMap, { Marker, PROVIDER_GOOGLE } from 'react-native-maps';
import type { MapHandle, MapMarkerProps, MapViewProps, Region } from './types';

export type { Coordinates, MapHandle, MapMarkerProps, MapViewProps } from './types';

const provider = Platform.OS === 'android' ? PROVIDER_GOOGLE : undefined;

export function MapView({ ref, bottomInset, onReady, onRegionChange, ...props }: MapViewProps) {
  const map = useRef<ComponentRef<typeof LibraryMap>>(null);
  useImperativeHandle<MapHandle | null, MapHandle | null>(ref, () => map.current, []);
  return (
    <LibraryMap
      {...props}
      ref={map}
      provider={provider}
      mapPadding={bottomInset ? { top: 0, right: 0, bottom: bottomInset, left: 0 } : undefined}
      onMapReady={() => onReady?.()}
      onRegionChangeComplete={(region: Region) => onRegionChange?.(region)}
    />
  );
}

export const MapMarker = ({ onPress, ...props }: MapMarkerProps) => <Marker {...props} onPress={() => onPress?.()} />;
