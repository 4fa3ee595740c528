import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';
import {
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import { Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';
import { fileInfo } from '../fileInfo';
import { files } from '../files';
import { toAddress } from '../files/paths';
import { random } from '../random';
import { requestStoragePermission } from './permission';
import type { PickedFile, Pickers } from './types';

export type { PickedFile, StoragePermission } from './types';

const DOCUMENTS = 'DocumentPicker';

/** Where the libraries keep their copies, and we ours. */
const folders = [DOCUMENTS, 'ImagePicker', 'Camera'];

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
  // A photo from the camera has no name of its own.
  const name = image.fileName || decodeURIComponent(image.uri.slice(image.uri.lastIndexOf('/') + 1));
  // Android converts all but PNG to JPEG, but still gives the name and type of the original, such as HEIC.
  const isRecoded = Platform.OS === 'android' && !/^image\/(png|jpeg)$/.test(image.mimeType ?? '');
  if (!isRecoded) return toPicked(image.uri, name, image.mimeType);
  return toPicked(image.uri, name.replace(/\.[a-z]{3,4}$/i, '.jpg'), 'image/jpeg');
}

/** On Android, photos and videos taken in a web page's file field lie outside the cache. iOS has no such folder. */
async function clearPageCaptures() {
  const folder = BlobUtil.fs.dirs.SDCardDir;
  if (!folder) return;
  const captures = (await BlobUtil.fs.ls(folder)).filter((name) => /^(image|video)-/.test(name));
  await Promise.all(captures.map((name) => BlobUtil.fs.unlink(`${folder}/${name}`)));
}

/** Of the libraries' ways to copy, only this one holds up neither the screen nor their other work. */
async function copyDocument(uri: string) {
  const folder = `${files.cacheDirectory}/${DOCUMENTS}`;
  const copy = `${folder}/${random.uuid()}`;
  await files.makeDirectory(folder);
  try {
    await new File(uri).copy(new File(toAddress(copy)));
  } catch (error) {
    await files.remove(copy).catch(() => undefined);
    throw error;
  }
  return `file://${copy}`;
}

export const pickers: Pickers = {
  requestStoragePermission,
  document: async () => {
    // On Android the library would copy on the main thread. On iOS the system has copied the file before.
    const copyToCacheDirectory = Platform.OS === 'ios';
    const { assets } = await getDocumentAsync({ type: '*/*', copyToCacheDirectory });
    const file = assets?.[0];
    if (!file) return null;
    const { uri, name, mimeType, size } = file;
    if (copyToCacheDirectory) return toPicked(uri, name, mimeType);
    return { uri, fileName: name, type: mimeType ?? undefined, fileSize: size ?? 0 };
  },
  gallery: async () => toPickedImage(await launchImageLibraryAsync(photo())),
  camera: async () => toPickedImage(await launchCameraAsync(photo())),
  copyOf: async (uri) => (uri.startsWith('content:') ? copyDocument(uri) : uri),
  clear: async () => {
    const copies = folders.map((folder) => files.remove(`${files.cacheDirectory}/${folder}`));
    await Promise.all([...copies, clearPageCaptures()]);
  },
};
