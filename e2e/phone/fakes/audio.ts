/*
 * Plays an audio player without sound. Playing, pausing and seeking schedule a status that arrives
 * 20 ms later on the device's clock. Each status passes through `report` in the `speaker` state,
 * which merges it into the player's own status, copies `playing` for the steps and emits
 * `playbackStatusUpdate`.
 */
import { type Fake, kept, silentAsync } from '../device.ts';
import { SharedObject } from '../expo.ts';
import { isForbidden } from './http.ts';

/** The newest player. A step plays the lock screen by its `report`. */
export const speaker = kept(() => ({
  players: 0,
  playing: false,
  lockScreenTitle: undefined as string | undefined,
  seeks: [] as number[][],
  report: (_status: object) => {},
}));

export const fake: Fake = (device, { error }) => {
  const state = speaker(device);
  /** iPhones take any text but an empty one for an address. */
  const address = device.os === 'ios' ? /./ : /^(https?|ftp|file|jar):/i;

  class AudioPlayer extends SharedObject {
    #status = {
      didJustFinish: false,
      isLoaded: true,
      playing: false,
      currentTime: 0,
      duration: 75,
      playbackState: 'ready',
      error: null as string | null,
    };

    constructor({ uri }: { uri: string }) {
      super();
      state.players++;
      // Takes the place of the previous player's `report`, so that a step reaches the newest
      // player. `didJustFinish` falls back to false before the merge, so it lasts for one status
      // unless the change sets it again.
      state.report = (changed) => {
        this.#status = { ...this.#status, didJustFinish: false, ...changed };
        state.playing = this.#status.playing;
        this.emit('playbackStatusUpdate', this.#status);
      };
      this.#soon(isForbidden(uri) ? { isLoaded: false, error: 'Source error' } : {});
    }

    #soon(changed: object) {
      device.clock.after(20, () => state.report(changed));
    }

    play() {
      this.#soon({ playing: true });
    }

    pause() {
      this.#soon({ playing: false });
    }

    async seekTo(currentTime: number, before: number, after: number) {
      state.seeks.push([currentTime, before, after]);
      this.#soon({ currentTime });
    }

    setActiveForLockScreen(active: boolean, metadata?: { title?: string; artworkUrl?: string }) {
      const { artworkUrl } = metadata ?? {};
      // `cover.png` has no scheme: Android throws, an iPhone takes it. An empty text throws on
      // both, and the former title then stays.
      if (artworkUrl !== undefined && !address.test(artworkUrl)) throw error('ERR_ARGUMENT_CAST');
      state.lockScreenTitle = active ? metadata?.title : undefined;
    }

    remove() {}

    override release() {
      // `players` and `seeks` stay as they are, so a step can still read them after the release.
      Object.assign(state, { playing: false, lockScreenTitle: undefined });
    }
  }

  return {
    expo: {
      ExpoAudio: {
        ...silentAsync('setAudioModeAsync'),
        AudioPlayer,
        AudioRecorder: class extends SharedObject {},
      },
    },
  };
};
