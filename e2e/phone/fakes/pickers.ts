import { type Fake, kept } from '../device.ts';
import { permissionFunctions } from '../expo.ts';
import { cameraPermission } from './camera.ts';
import { storedFiles } from './files.ts';

interface Choice {
  name: string;
  mimeType: string;
  content: Buffer;
  /** The file is online, and can't be fetched. */
  isLost?: boolean;
}

/** What the member chooses in the next pickers, one each. Without a choice the member cancels. */
export const choices = kept((): Choice[] => []);

export const fake: Fake = (device) => {
  /** The libraries hand over a copy in the cache, by an address with escapes, or tell where the original is. */
  function pick(folder: string, describe: (choice: Choice) => object) {
    const choice = choices(device).shift();
    if (!choice) return { canceled: true, assets: null };
    const uri = `${folder}/${encodeURIComponent(choice.name)}`;
    if (!choice.isLost) storedFiles(device).set(uri, choice.content);
    return { canceled: false, assets: [{ uri, mimeType: choice.mimeType, ...describe(choice) }] };
  }

  /** Android tells the size of the original, which is larger than the compressed copy. */
  const toImage = ({ name, content }: Choice) => ({
    type: 'image',
    fileName: name,
    fileSize: content.length * (device.os === 'android' ? 3 : 1),
  });

  return {
    expo: {
      ExpoDocumentPicker: {
        // Some sources on Android don't know the size.
        getDocumentAsync: async ({ copyToCacheDirectory }: { copyToCacheDirectory: boolean }) =>
          copyToCacheDirectory
            ? pick('file:///cache/DocumentPicker', ({ name, content }) => ({ name, size: content.length }))
            : pick('content://com.example.nuvem/document/conta%3D1%3Bdoc%3D', ({ name }) => ({ name, size: null })),
      },
      ExponentImagePicker: {
        requestCameraPermissionsAsync: permissionFunctions(device, cameraPermission(device)).request,
        launchImageLibraryAsync: async () => pick('file:///cache/ImagePicker', toImage),
        launchCameraAsync: async () =>
          pick('file:///cache/ImagePicker', (choice) => ({ ...toImage(choice), fileName: null })),
      },
    },
  };
};
