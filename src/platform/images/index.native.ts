import { Image } from 'expo-image';
import { createPreload } from './preload';
import { toSource } from './source';
import type { ImageSize, Images } from './types';

export { RemoteImageView as RemoteImage } from './RemoteImageView';
export type { ImageSize, RemoteImageProps } from './types';
export { usePicture } from './usePicture';

/** Loads the picture into the cache that the view uses, so that it is downloaded only once. */
async function load(address: string): Promise<ImageSize> {
  const picture = await Image.loadAsync(toSource(address));
  const size = { width: picture.width, height: picture.height };
  picture.release();
  return size;
}

export const images: Images = {
  preload: createPreload(load),
  clear: async () => {
    await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
  },
  size: load,
};
