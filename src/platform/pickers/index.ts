import { getDocumentAsync } from 'expo-document-picker';
import {
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import { fileInfo } from '../fileInfo';
import { files } from '../files';
import { requestStoragePermission } from './permission';
import type { PickedFile, Pickers } from './types';

export type { PickedFile, StoragePermission } from './types';

/** Where the libraries keep their copies. */
const folders = ['DocumentPicker', 'ImagePicker', 'Camera'];

const photo = (): ImagePickerOptions => ({
  mediaTypes: 'images',
  quality: 0.8,
  // Otherwise iOS hands over HEIC as it is, whatever the quality.
  preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
});

/** The libraries' addresses carry escapes, and on Android their size may be that of the original, not of the copy. */
async function toPicked(address: string, name?: string | null, type?: string | null): Promise<PickedFile> {
  const uri = decodeURIComponent(address);
  return { uri, fileName: name ?? '', type: type ?? undefined, fileSize: await fileInfo.size(uri) };
}

function toPickedImage({ assets }: ImagePickerResult) {
  const image = assets?.[0];
  return image ? toPicked(image.uri, image.fileName, image.mimeType) : null;
}

export const pickers: Pickers = {
  requestStoragePermission,
  document: async () => {
    const { assets } = await getDocumentAsync({ type: '*/*', copyToCacheDirectory: true });
    const file = assets?.[0];
    return file ? toPicked(file.uri, file.name, file.mimeType) : null;
  },
  gallery: async () => toPickedImage(await launchImageLibraryAsync(photo())),
  camera: async () => {
    const { granted } = await requestCameraPermissionsAsync();
    return granted ? toPickedImage(await launchCameraAsync(photo())) : null;
  },
  clear: async () => {
    await Promise.all(folders.map((folder) => files.remove(`${files.cacheDirectory}/${folder}`)));
  },
};
