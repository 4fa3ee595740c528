import { type Fake, silentAsync } from '../device.ts';
import { SharedObject } from '../expo.ts';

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
