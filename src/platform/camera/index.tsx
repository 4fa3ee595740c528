import { type BarcodeScanningResult, type BarcodeType, CameraView } from 'expo-camera';
import { useImperativeHandle, useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { toPath } from '../files/paths';
import type { CodeType, LiveCameraProps } from './types';

export { cameraPermission, isCameraBlocked } from '../mediaPermissions';
export { type CameraStatus, EnumCameraStatus } from './status';
export type { CameraHandle, Code, CodeType } from './types';

/** For Android an EAN-13 that begins with a zero is a UPC-A. */
const barcodeTypes: Record<CodeType, BarcodeType[]> = { qr: ['qr'], 'ean-13': ['ean13', 'upc_a'] };

/** Not `data` on Android: that is a text for display, which may lack parts. Both phones drop an EAN-13's leading zero. */
function textOf({ type, raw, data }: BarcodeScanningResult): string | undefined {
  const text = raw ?? data;
  return type === 'qr' ? text : text?.padStart(13, '0');
}

/** How much of the zoom's range is added when the distance between the fingers doubles. */
const ZOOM_STEP = 0.25;

/** A zoom from 0 to 1, and the touch handlers with which two fingers change it. */
function usePinch() {
  const [zoom, setZoom] = useState(0);
  const start = useRef<{ distance: number; zoom: number }>(null);

  const onTouchMove = ({ nativeEvent }: GestureResponderEvent) => {
    const [first, second] = nativeEvent.touches;
    if (!second) return;
    const distance = Math.max(1, Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY));
    start.current ??= { distance, zoom };
    const wanted = start.current.zoom + ZOOM_STEP * Math.log2(distance / start.current.distance);
    setZoom(Math.min(1, Math.max(0, wanted)));
  };
  const onTouchStart = () => {
    start.current = null;
  };
  return { zoom, touches: { onTouchStart, onTouchMove } };
}

export function LiveCamera({ ref, active = true, pinchToZoom, codeTypes = [], style, ...props }: LiveCameraProps) {
  const camera = useRef<CameraView>(null);
  const { zoom, touches } = usePinch();

  useImperativeHandle(ref, () => ({
    takePhoto: async () => {
      const photo = await camera.current?.takePictureAsync({ quality: 0.8, exif: false });
      if (!photo) throw new Error('The camera does not run.');
      return toPath(decodeURIComponent(photo.uri));
    },
  }));

  const report = (result: BarcodeScanningResult) => {
    const value = textOf(result);
    if (value) props.onCodes?.([{ value }]);
  };

  return (
    <View style={style} {...(pinchToZoom && touches)}>
      {/* The library's own `active` does nothing on Android. */}
      {active && (
        <CameraView
          ref={camera}
          facing="back"
          zoom={zoom}
          barcodeScannerSettings={{ barcodeTypes: codeTypes.flatMap((type) => barcodeTypes[type]) }}
          onBarcodeScanned={codeTypes.length > 0 ? report : undefined}
          onCameraReady={props.onReady}
          onMountError={() => props.onUnavailable?.()}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}
