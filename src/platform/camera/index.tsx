import { type BarcodeScanningResult, type BarcodeType, CameraView } from 'expo-camera';
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { toPath } from '../files/paths';
import type { CodeType, LiveCameraProps } from './types';
import { usePinch } from './usePinch';

export { cameraPermission, isCameraBlocked } from '../mediaPermissions';
export { type CameraStatus, EnumCameraStatus } from './status';
export type { CameraHandle, Code, CodeType } from './types';

const barcodeTypes: Record<CodeType, BarcodeType> = { qr: 'qr', 'ean-13': 'ean13' };

/** Android's `data` is a text for display, which may leave parts out; iOS drops an EAN-13's leading zero. */
function textOf({ type, raw, data }: BarcodeScanningResult): string | undefined {
  const text = raw ?? data;
  return type === barcodeTypes['ean-13'] ? text?.padStart(13, '0') : text;
}

export function LiveCamera({ ref, active = true, pinchToZoom, codeTypes = [], style, ...props }: LiveCameraProps) {
  const camera = useRef<CameraView>(null);
  const { zoom, touches } = usePinch();

  useImperativeHandle(ref, () => ({
    takePhoto: async () => {
      const photo = await camera.current?.takePictureAsync({ quality: 1, exif: false });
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
          barcodeScannerSettings={{ barcodeTypes: codeTypes.map((type) => barcodeTypes[type]) }}
          onBarcodeScanned={codeTypes.length > 0 ? report : undefined}
          onCameraReady={props.onReady}
          onMountError={() => props.onUnavailable?.()}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}
