import { type Fake, silentAsync } from '../device.ts';
import { SharedObject } from '../expo.ts';
import type { View } from '../views.ts';

/**
 * The width of the box of the picture in a view, in points. The picture is loaded as sharp as that, whatever enlarges
 * it.
 */
export function sharpnessIn({ name, props, children }: View, around = 0): number {
  const width = typeof props.width === 'number' ? props.width : around;
  return name.includes('ExpoImage') ? width : Math.max(0, ...children.map((child) => sharpnessIn(child, width)));
}

export const fake: Fake = () => {
  class Image extends SharedObject {
    width = 100;
    height = 50;
  }
  return {
    expo: {
      ExpoImage: {
        Image,
        ...silentAsync('clearMemoryCache', 'clearDiskCache'),
        loadAsync: async () => new Image(),
      },
    },
    views: {
      ExpoImage: { props: ['source'], events: ['onLoadStart', 'onProgress', 'onLoad', 'onError', 'onDisplay'] },
    },
  };
};
