import { type Fake, kept } from '../device.ts';
import { permissionFunctions, SharedObject, unasked } from '../expo.ts';
import type { Phone } from '../phone.ts';
import { storedFiles } from './files.ts';

export const cameraPermission = kept(unasked);
export const microphonePermission = kept(unasked);

/** The marks with which a JPEG file begins and ends, and at full quality as many bytes as today's cameras write. */
const photograph = (quality = 1) =>
  Buffer.concat([Buffer.from('ffd8ffd9', 'hex'), Buffer.alloc(quality < 1 ? 0 : 10_000_000)]);

/** Holds a code in front of the camera, which reads it only if the application has asked for its type. */
export async function showCode(phone: Phone, type: string, data: string): Promise<void> {
  const camera = await phone.find(`a camera that reads "${type}"`, ({ name, props }) => {
    const { barcodeTypes = [] } = Object(props.barcodeScannerSettings);
    return name.includes('ExpoCamera') && barcodeTypes.includes(type);
  });
  await phone.fire(camera, 'onBarcodeScanned', { type, data });
}

/** A step tells the view "ViewManagerAdapter_ExpoCamera" that it is ready. */
export const fake: Fake = (device, { error }) => {
  const camera = permissionFunctions(device, cameraPermission(device));
  const microphone = permissionFunctions(device, microphonePermission(device));

  async function takePicture({ base64, quality }: { base64?: boolean; quality?: number }) {
    if (cameraPermission(device).status !== 'granted') throw error('ERR_IMAGE_CAPTURE_FAILED');
    const uri = `file:///cache/Camera/${crypto.randomUUID()}.jpg`;
    const photo = photograph(quality);
    storedFiles(device).set(uri, photo);
    return { uri, width: 3024, height: 4032, format: 'jpg', ...(base64 && { base64: photo.toString('base64') }) };
  }

  return {
    expo: {
      ExpoCamera: {
        isModernBarcodeScannerAvailable: false,
        isDocumentScannerAvailable: false,
        toggleRecordingAsyncAvailable: true,
        Picture: class extends SharedObject {},
        getCameraPermissionsAsync: camera.get,
        requestCameraPermissionsAsync: camera.request,
        getMicrophonePermissionsAsync: microphone.get,
        requestMicrophonePermissionsAsync: microphone.request,
        ViewPrototypes: {
          ExpoCamera: { takePicture, pausePreview: async () => undefined, resumePreview: async () => undefined },
        },
      },
    },
    views: {
      ExpoCamera: {
        props: [
          'facing',
          'zoom',
          'flashMode',
          'enableTorch',
          'active',
          'barcodeScannerEnabled',
          'barcodeScannerSettings',
        ],
        events: ['onCameraReady', 'onMountError', 'onPictureSaved', 'onBarcodeScanned'],
      },
    },
  };
};
