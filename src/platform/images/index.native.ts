import { Image } from 'expo-image';
import { createPreload } from './preload';
import type { Images } from './types';

export { RemoteImageView as RemoteImage } from './RemoteImageView';
export type { ImageSize, RemoteImageProps } from './types';

export const images: Images = {
  preload: createPreload((address) => Image.prefetch(address, 'disk')),
  clear: async () => {
    await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
  },
  /** Loads the picture into the cache that the view uses, so that it is downloaded only once. */
  size: async (address) => {
    const picture = await Image.loadAsync({ uri: address });
    const size = { width: picture.width, height: picture.height };
    picture.release();
    return size;
  },
};
