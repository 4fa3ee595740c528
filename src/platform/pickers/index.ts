import { getDocumentAsync } from 'expo-document-picker';
import {
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import { Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';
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
  // By default iOS gives a HEIC file as it is, and ignores the quality.
  preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
});

/** The libraries escape their addresses. On Android they may give the size of the original, not that of the copy. */
async function toPicked(address: string, name?: string | null, type?: string | null): Promise<PickedFile> {
  const uri = decodeURIComponent(address);
  return { uri, fileName: name ?? '', type: type ?? undefined, fileSize: await fileInfo.size(uri) };
}

function toPickedImage({ assets }: ImagePickerResult) {
  const image = assets?.[0];
  if (!image) return null;
  // Android converts all but PNG to JPEG, but still gives the name and type of the original, such as HEIC.
  const isRecoded = Platform.OS === 'android' && !/^image\/(png|jpeg)$/.test(image.mimeType ?? '');
  if (!isRecoded) return toPicked(image.uri, image.fileName, image.mimeType);
  return toPicked(image.uri, image.fileName?.replace(/\.[a-z]{3,4}$/i, '.jpg'), 'image/jpeg');
}

/** On Android, photos and videos taken in a web page's file field lie outside the cache. iOS has no such folder. */
async function clearPageCaptures() {
  const folder = BlobUtil.fs.dirs.SDCardDir;
  if (!folder) return;
  const captures = (await BlobUtil.fs.ls(folder)).filter((name) => /^(image|video)-/.test(name));
  await Promise.all(captures.map((name) => BlobUtil.fs.unlink(`${folder}/${name}`)));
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
    const copies = folders.map((folder) => files.remove(`${files.cacheDirectory}/${folder}`));
    await Promise.all([...copies, clearPageCaptures()]);
  },
};
