import { type Fake, kept } from '../device.ts';
import { SharedObject } from '../expo.ts';
import { isForbidden } from './http.ts';

export const videos = kept(() => ({
  isReady: false,
  playing: false,
  fullscreen: false,
  frame: { width: 640, height: 360 },
}));

export const fake: Fake = (device) => {
  class VideoThumbnail extends SharedObject {}

  class VideoPlayer extends SharedObject {
    __expo_shared_object_id__ = 1;
    status = 'loading';
    /** The size as stored, before any rotation. */
    videoTrack = { size: { width: 640, height: 360 } };

    constructor({ uri }: { uri: string }) {
      super();
      device.clock.after(20, () => {
        this.status = isForbidden(uri) ? 'error' : 'readyToPlay';
        videos(device).isReady = this.status === 'readyToPlay';
        this.emit('statusChange', { status: this.status });
      });
    }

    play() {
      videos(device).playing = true;
    }

    pause() {
      videos(device).playing = false;
    }

    async generateThumbnailsAsync() {
      return [Object.assign(new VideoThumbnail(), videos(device).frame)];
    }
  }

  const view = {
    exitFullscreen: async () => {
      videos(device).fullscreen = false;
    },
  };
  const ownName = device.os === 'ios' ? 'ExpoVideo_VideoView' : 'ExpoVideo_SurfaceVideoView';

  return {
    expo: {
      ExpoVideo: {
        VideoPlayer,
        VideoThumbnail,
        ViewPrototypes: { ExpoVideo: view, [ownName]: view },
      },
    },
    views: { ExpoVideo: { props: ['player', 'fullscreenOptions'], events: [] } },
  };
};
