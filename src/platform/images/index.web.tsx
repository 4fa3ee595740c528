/*
 * Loads and shows pictures by the browser's means. `preload` and `size` share `load`, while
 * `RemoteImage` first turns its `uri` into an address that the browser can show and then leaves
 * the drawing to `RemoteImageView`.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { useFileAddress } from '../browser/useFileAddress.web';
import { createPreload } from './preload';
import { RemoteImageView } from './RemoteImageView';
import type { Images, RemoteImageProps } from './types';

export type { ImageSize, RemoteImageProps } from './types';
export { usePicture } from './usePicture';

const load = (address: string): Promise<HTMLImageElement> =>
  new Promise((resolve, reject) => {
    const picture = new globalThis.Image();
    // The handlers are set before `src`, which starts the loading.
    picture.onload = () => resolve(picture);
    picture.onerror = () => reject(new Error('The picture cannot be loaded.'));
    picture.src = address;
  });

/** The browser's own cache keeps the pictures. */
export const images: Images = {
  preload: createPreload(load),
  clear: async () => {},
  size: async (address) => {
    // The natural size is that of the picture itself, whatever its layout.
    const { naturalWidth, naturalHeight } = await load(address);
    return { width: naturalWidth, height: naturalHeight };
  },
};

export function RemoteImage({ uri, onLoadStart, ...props }: RemoteImageProps) {
  const address = useFileAddress(uri);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new address is the start, which no browser reports
  useEffect(() => onLoadStart?.(), [uri]);

  // Keeps the picture's place by its style until there is an address.
  if (!address) return <View style={props.style} testID={props.testID} />;
  return <RemoteImageView {...props} uri={address} />;
}
